import { html, raw } from 'hono/html';
import { page } from '../document';
import type { SandboxContext } from '../router';

type Markup = ReturnType<typeof html>;

interface Choice {
  label: string;
  /** Where it leads, or what it tells the app. */
  to?: string;
  message?: object;
}

interface PartnerPage {
  /** Whose page it is. */
  partner: string;
  title: string;
  lead: string;
  /** The first one stands out. */
  choices: Choice[];
  /** Anything between the text and the choices. */
  body?: Markup;
}

const STYLE = `
  body { display: grid; grid-template-rows: auto 1fr; min-height: 100vh; color: #33384f; background: #f4f5f9; }
  header { padding: 16px 20px; font-weight: 700; color: #fff; background: #12503f; }
  main { padding: 24px 20px; max-width: 560px; width: 100%; margin: 0 auto; }
  h1 { font-size: 24px; line-height: 1.25; color: #0f1016; margin-bottom: 8px; }
  nav { display: grid; gap: 12px; margin-top: 28px; }
  button { font: inherit; font-weight: 600; min-height: 48px; border-radius: 10px; border: 1px solid #12503f; color: #12503f; background: #fff; cursor: pointer; }
  button:first-child { color: #fff; background: #12503f; }
`;

/** Pages in the app say where they are: a browser would keep their address from it. */
const SCRIPT = `
  const tell = (message) => {
    const text = JSON.stringify(message);
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    else parent.postMessage(text, '*');
  };
  tell({ type: 'address', href: location.href, title: document.title });
  for (const button of document.querySelectorAll('button')) {
    button.onclick = () => {
      const { to, message } = button.dataset;
      if (message) tell(JSON.parse(message));
      if (to) location.href = to;
    };
  }
`;

/** A page of an outside partner, on which a person goes on, refuses or leaves. */
export const partnerPage = ({ partner, title, lead, choices, body }: PartnerPage): Markup =>
  page(
    title,
    STYLE,
    html`<header>${partner}</header>
      <main>
        <h1>${title}</h1>
        <p>${lead}</p>
        ${body}
        <nav>
          ${choices.map(
            ({ label, to = '', message }) =>
              html`<button data-to="${to}" data-message="${message ? JSON.stringify(message) : ''}">${label}</button>`,
          )}
        </nav>
      </main>
      <script>${raw(SCRIPT)}</script>`,
  );

/**
 * Partners send people back to an address of ours. A page view there only says so, and the app takes
 * over; the app's own request gets the answer.
 */
export const isPageView = ({ req }: SandboxContext): boolean =>
  req.header('accept')?.includes('text/html') ?? false;

export const arrivalPage = (): Markup =>
  partnerPage({ partner: 'Parvel Money', title: 'One moment…', lead: '', choices: [] });

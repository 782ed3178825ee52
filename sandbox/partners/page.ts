import { html, raw } from 'hono/html';
import { page } from '../document';
import type { SandboxContext } from '../router';

type Markup = ReturnType<typeof html>;

interface Choice {
  label: string;
  /** A choice navigates to `to`, posts `message` to the app, or both. */
  to?: string;
  message?: object;
}

interface PartnerPage {
  /** The partner name shown in the header. */
  partner: string;
  title: string;
  lead: string;
  /** The first is styled as the primary button. */
  choices: Choice[];
  /** Rendered between the lead and the choices. */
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

/** `post` comes with every page: see `document.ts`. */
const SCRIPT = `
  for (const button of document.querySelectorAll('button')) {
    button.onclick = () => {
      const { to, message } = button.dataset;
      if (message) post(JSON.parse(message));
      if (to) location.href = to;
    };
  }
`;

/** A third-party page with a list of buttons. */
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

export type Topic = [heading: string, text: string];

interface TopicsPage extends Pick<PartnerPage, 'partner' | 'title' | 'lead'> {
  topics: readonly Topic[];
}

/** A third-party page to read. */
export const topicsPage = ({ topics, ...page }: TopicsPage): Markup =>
  partnerPage({
    ...page,
    choices: [],
    body: html`${topics.map(
      ([heading, text]) => html`<p style="margin-top: 16px"><b>${heading}</b><br />${text}</p>`,
    )}`,
  });

/**
 * Partners redirect users to our callback URLs. A browser navigation there only gets a holding
 * page; the app then requests the same URL itself to get the JSON response.
 */
export const isPageView = ({ req }: SandboxContext): boolean =>
  req.header('accept')?.includes('text/html') ?? false;

export const holdingPage = (): Markup =>
  partnerPage({ partner: 'Parvel Money', title: 'One moment…', lead: '', choices: [] });

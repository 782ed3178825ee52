import type { SystemPrompt } from './promptTypes';

const FINGERPRINT = `<svg viewBox="0 0 24 24" width="64" height="64" fill="none" stroke="#0b57d0" stroke-width="1.3" stroke-linecap="round" aria-hidden="true">
  <path d="M5 5.200a9.6 9.6 0 0 1 14 0" />
  <path d="M4.2 15c.5-1.3.8-2.6.8-4a7 7 0 0 1 14 0c0 2.6-.2 4.7-.7 6.8" />
  <path d="M7 19.200c1.2-2.5 1.7-5 1.7-8.200a3.3 3.3 0 0 1 6.6 0c0 3.7-.3 6.7-1.3 9.8" />
  <path d="M12 11c0 4-.5 7-1.8 10" />
</svg>`;

const STYLE = `
.system-prompt { box-sizing: border-box; width: min(100%, 420px); max-width: none; margin: auto auto 0; border: 0;
  border-radius: 28px 28px 0 0; padding: 28px 24px 24px; outline: none; background: #fff; color: #1f1f1f; text-align: center;
  font: 16px/1.4 system-ui, sans-serif; animation: system-prompt 250ms cubic-bezier(0.2, 0, 0, 1); }
.system-prompt::backdrop { background: rgb(0 0 0 / 0.5); }
.system-prompt h2 { margin: 0 0 6px; font-size: 20px; font-weight: 600; }
.system-prompt p { margin: 0; color: #5f6368; white-space: pre-line; overflow-wrap: anywhere; }
.system-prompt svg { display: block; margin: 24px auto 0; }
.system-prompt div { display: grid; gap: 8px; margin-top: 24px; }
.system-prompt button { border: 0; border-radius: 24px; padding: 13px 20px; background: #e8f0fe; color: #0b57d0;
  font: 600 15px/1.4 system-ui, sans-serif; cursor: pointer; }
.system-prompt button:last-child:not(:only-child) { background: none; }
.system-prompt button:focus-visible { outline: 2px solid #0b57d0; outline-offset: 2px; }
@keyframes system-prompt { from { transform: translateY(100%); } }
@media (prefers-reduced-motion: reduce) { .system-prompt { animation: none; } }`;

const EARLY_PRESS_MS = 800;

function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  text = '',
): HTMLElementTagNameMap[Tag] {
  const node = document.createElement(tag);
  node.textContent = text;
  return node;
}

/** Rendered outside the React tree and above the whole app, like a system dialog. */
export function renderPrompt(
  { title, message, icon, choices }: SystemPrompt,
  answer: (choice: string | undefined) => void,
): () => void {
  const dialog = element('dialog');
  dialog.className = 'system-prompt';
  dialog.ariaLabel = title;
  dialog.append(element('style', STYLE), element('h2', title));
  if (message) dialog.append(element('p', message));
  if (icon) dialog.insertAdjacentHTML('beforeend', FINGERPRINT);

  const buttons = element('div');
  // The second tap of a double tap would choose for the user.
  buttons.inert = true;
  setTimeout(() => {
    buttons.inert = false;
  }, EARLY_PRESS_MS);
  for (const choice of choices) {
    const button = element('button', choice);
    button.onclick = () => answer(choice);
    buttons.append(button);
  }
  dialog.append(buttons);
  dialog.tabIndex = -1;
  dialog.setAttribute('closedby', 'none');
  dialog.onkeyup = (event) => {
    if (event.key !== 'Escape') return;
    event.stopPropagation();
    answer(undefined);
  };
  dialog.onclose = () => answer(undefined);
  document.body.append(dialog);
  dialog.showModal();
  return () => dialog.remove();
}

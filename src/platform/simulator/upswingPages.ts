import { sandboxRequest } from './sandboxServer';

/** A page of the partner's app, as returned by the sandbox. */
export interface UpswingPage {
  title: string;
  message: string;
  choices: { label: string; to: string }[];
}

const LEAVE_LABEL = 'Back to the app';
const ERROR_PAGE: UpswingPage = {
  title: 'Fixed deposits',
  message: 'Something went wrong. Please try again later.',
  choices: [],
};

/** Shows the page as a system prompt. Returns the path of the next page, or undefined to leave. */
async function showPage({ title, message, choices }: UpswingPage): Promise<string | undefined> {
  const { showSystemPrompt } = await import('./systemPrompt');
  const labels = choices.map(({ label }) => label);
  const choice = await showSystemPrompt({ title, message, choices: [...labels, LEAVE_LABEL] });
  return choices.find(({ label }) => label === choice)?.to;
}

export async function showUpswingError(message: string): Promise<void> {
  await showPage({ ...ERROR_PAGE, message });
}

/** Shows the partner's pages, starting at `address`, until the user returns to the app. */
export async function showUpswingPages(address: string, guestSessionToken: string): Promise<void> {
  let path: string | undefined = 'open';
  while (path) {
    const body = { guestSessionToken, address };
    path = await showPage(
      await sandboxRequest<UpswingPage>('POST', `partner/deposits/${path}`, body).catch(
        () => ERROR_PAGE,
      ),
    );
  }
}

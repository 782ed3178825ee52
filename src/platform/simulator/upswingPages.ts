import { sandboxRequest } from './sandboxServer';

/** A page of the partner's app as the sandbox tells it. */
export interface UpswingPage {
  title: string;
  message: string;
  choices: { label: string; to: string }[];
}

const LEAVE = 'Back to the app';
const FAILED: UpswingPage = {
  title: 'Fixed deposits',
  message: 'Something went wrong. Please try again later.',
  choices: [],
};

/** Asks as the phone does, for want of the partner's own screens. Gives the page that is chosen. */
async function show({ title, message, choices }: UpswingPage): Promise<string | undefined> {
  const { showSystemPrompt } = await import('./systemPrompt');
  const labels = choices.map(({ label }) => label);
  const choice = await showSystemPrompt({ title, message, choices: [...labels, LEAVE] });
  return choices.find(({ label }) => label === choice)?.to;
}

export async function refuseVisit(message: string): Promise<void> {
  await show({ ...FAILED, message });
}

/** Leads from page to page, beginning at an address, until the person goes back to the app. */
export async function visitUpswing(address: string, guestSessionToken: string): Promise<void> {
  let path: string | undefined = 'open';
  while (path) {
    const body = { guestSessionToken, address };
    path = await show(
      await sandboxRequest<UpswingPage>('POST', `partner/deposits/${path}`, body).catch(
        () => FAILED,
      ),
    );
  }
}

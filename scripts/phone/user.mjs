import { setTimeout as sleep } from 'node:timers/promises';
import { SUSPENDED_AFTER_MS } from './lifeCycle.mjs';

const WAIT_MS = 20_000;
const POLL_MS = 20;
/** A screen has loaded when so many polls in a row found no pending request. */
const QUIET_POLLS = 5;
/** A new page ignores taps for half a second. */
const NEW_PAGE_MS = 600;

export async function waitFor(what, isThere) {
  const end = Date.now() + WAIT_MS;
  while (!isThere()) {
    if (Date.now() > end) throw new Error(`${what} didn't appear.`);
    await sleep(POLL_MS);
  }
}

/** What the user can read: the screen, its toasts, and an open system dialog. Nothing while another app is open. */
const visibleText = ({ screen, dialogs, isInBackground }) =>
  isInBackground() ? '' : [screen.allText(), ...dialogs.map(({ text }) => text)].join('\n');

export const see = (app, text) => waitFor(`"${text}"`, () => visibleText(app).includes(text));

/** Presses a button of an open system dialog, else of the app. */
export const press = (app, label) =>
  waitFor(`"${label}"`, () => {
    if (app.isInBackground()) return false;
    const dialog = app.dialogs.at(-1);
    if (!dialog) return app.screen.press(label);
    if (dialog.buttons.includes(label)) dialog.press(label);
    return !app.dialogs.includes(dialog);
  });

export function expectNoDialog({ dialogs }) {
  if (dialogs.length > 0)
    throw new Error(`Nothing should be asked or told, but: ${dialogs[0].text}`);
}

const PAGE_BUTTON = /<button data-to="([^"]*)" data-message="([^"]*)">([^<]*)</g;
const unescapeHtml = (text) =>
  text.replaceAll('&quot;', '"').replaceAll('&#39;', "'").replaceAll('&amp;', '&');

/** Presses a button of a partner's web page, such as the one on which an order is signed. */
export async function pressOnPage(app, label) {
  await waitFor('A web page', () => app.screen.pageAddress());
  const html = await app.readPage(app.screen.pageAddress());
  const buttons = [...html.matchAll(PAGE_BUTTON)].map((button) => button.map(unescapeHtml));
  const [, target, message] = buttons.find(([, , , text]) => text === label) ?? [];
  if (message) app.screen.postFromPage(JSON.parse(message));
  if (target) app.screen.leavePage(target);
  if (!message && !target) throw new Error(`The page has no button "${label}".`);
}

/** Uses other apps until an iPhone has suspended this one, and returns. */
export async function leaveForLong(app) {
  app.leave();
  await sleep(SUSPENDED_AFTER_MS + 100);
  app.comeBack();
}

export const waitForNewPage = () => sleep(NEW_PAGE_MS);

export async function pressOnNewPage(app, label) {
  await waitFor(
    `"${label}"`,
    () => app.dialogs.at(-1)?.buttons.includes(label) ?? app.screen.hasControl(label),
  );
  await waitForNewPage();
  await press(app, label);
}

/** Resolves with what the user can do at the gateway. */
export async function waitForCheckout(sdk) {
  await waitFor('The checkout', sdk.isOpen);
  return sdk;
}

export async function waitUntilLoaded(app) {
  let quietPolls = 0;
  await waitFor('Its content', () => {
    quietPolls = app.screen.hasContent() && !app.isLoading() ? quietPolls + 1 : 0;
    return quietPolls === QUIET_POLLS;
  });
}

const isHome = ({ screen }) => screen.text().includes('Portfolio');

export async function waitForHome(app) {
  await waitFor('The home screen', () => isHome(app));
  await waitUntilLoaded(app);
}

/** Builds for real servers open Google's bot check before each step of a sign-in. */
const passBotCheck = ({ screen }) => screen.postFromPage({ outcome: 'token', value: 'a person' });

export async function signIn(app, number) {
  await waitFor('"Get Started"', () => app.screen.press('Get Started'));
  await waitFor('The field for the number', () => app.screen.type(number));
  await waitUntilLoaded(app);
  await waitForNewPage();
  await waitFor('"Get OTP"', () => app.screen.press('Get OTP'));
  await waitFor('The field for the code', () => {
    passBotCheck(app);
    return app.screen.text().includes('Enter the OTP');
  });
  await waitUntilLoaded(app);
  app.screen.type('1234');
  await waitFor('The home screen', () => {
    passBotCheck(app);
    return isHome(app);
  });
  await waitUntilLoaded(app);
}

import { setTimeout as sleep } from 'node:timers/promises';
import { parentPort, workerData } from 'node:worker_threads';
import { require } from 'tsx/cjs/api';
import { createPhone } from './phone.mjs';
import { ROUTE_PARAMS } from './routes.mjs';

const PHONE_NUMBER = '9000000003'; // has invested in everything
const WAIT_MS = 20_000;
const POLL_MS = 20;
/** A screen has loaded when so many polls in a row found no pending request. */
const QUIET_POLLS = 5;
/** A new page ignores taps for half a second. */
const NEW_PAGE_MS = 600;

/** The component showcase asks for a missing icon on purpose. */
const EXPECTED = /no-such-icon/;
const MAX_LINES = 6;

let hint = '';
let hasFailed = false;

function enter(place) {
  parentPort.postMessage({ place });
}

function reportError(text) {
  if (EXPECTED.test(text)) return;
  const lines = text.split('\n').filter((line) => line.trim());
  hasFailed = true;
  parentPort.postMessage({ fault: lines.slice(0, MAX_LINES).join('\n') + hint });
}
for (const event of ['uncaughtException', 'unhandledRejection']) {
  process.on(event, (error) => reportError(String(error?.stack ?? error)));
}

const { createSandbox } = require('../../sandbox/app.ts', import.meta.url);
const phone = createPhone({ bundle: workerData, sandbox: createSandbox(), reportError });

async function waitFor(what, isThere) {
  const end = Date.now() + WAIT_MS;
  while (!isThere()) {
    if (Date.now() > end) throw new Error(`${what} didn't appear.`);
    await sleep(POLL_MS);
  }
}

async function waitUntilLoaded(app) {
  let quietPolls = 0;
  await waitFor('Its content', () => {
    quietPolls = app.screen.hasContent() && !app.isLoading() ? quietPolls + 1 : 0;
    return quietPolls === QUIET_POLLS;
  });
}

async function waitForHome(app) {
  await waitFor('The home screen', () => app.screen.text().includes('Portfolio'));
  await waitUntilLoaded(app);
}

async function signIn(app) {
  await waitFor('"Get Started"', () => app.screen.press('Get Started'));
  await waitFor('The field for the number', () => app.screen.type(PHONE_NUMBER));
  await waitUntilLoaded(app);
  await sleep(NEW_PAGE_MS);
  await waitFor('"Get OTP"', () => app.screen.press('Get OTP'));
  await waitFor('The field for the code', () => app.screen.text().includes('Enter the OTP'));
  await waitUntilLoaded(app);
  app.screen.type('1234');
  await waitForHome(app);
}

async function tapTwice(app) {
  await waitFor('"Profile"', () => app.screen.press('Profile'));
  await waitFor('"Back"', () => app.screen.press('Back'));
  await sleep(NEW_PAGE_MS);
  if (!app.screen.press('Back'))
    reportError('The second tap has pressed what the first one opened.');
  await waitForHome(app);
}

async function openRoute(app, { name, needs }) {
  enter(name);
  const params = ROUTE_PARAMS[name];
  hint = params ? '' : '\n(If it needs parameters, add them to scripts/phone/routes.mjs.)';
  try {
    if (needs && !(needs in (params ?? {}))) throw new Error(`It needs the parameter "${needs}".`);
    app.device.openScreen(name, params);
    await waitUntilLoaded(app);
  } catch ({ message }) {
    reportError(message);
  }
}

async function walk() {
  enter('Sign-in');
  const firstStart = phone.startApp();
  await signIn(firstStart);
  firstStart.leave();
  await waitUntilLoaded(firstStart);

  enter('Second start');
  let app = phone.startApp();
  await waitForHome(app);
  if (!app.requests.some((url) => /[?&]token=\w/.test(url))) {
    reportError('No request carries the token of the stored session.');
  }
  enter('A double tap');
  await tapTwice(app);
  for (const route of app.device.listRoutes()) {
    hasFailed = false;
    await openRoute(app, route);
    if (!hasFailed) continue;
    app = phone.startApp(); // a broken screen may leave no navigator for the next one
    await waitForHome(app);
  }
}

await walk().catch(({ message }) => reportError(message));
process.exit(); // the app's timers would go on

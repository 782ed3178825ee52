import { workerData } from 'node:worker_threads';
import { require } from 'tsx/cjs/api';
import { createPhone } from './phone.mjs';
import { enter, reportFault, watchUncaughtErrors } from './reporter.mjs';
import { ROUTE_PARAMS } from './routes.mjs';
import { signIn, waitFor, waitForHome, waitForNewPage, waitUntilLoaded } from './user.mjs';

const PHONE_NUMBER = '9000000003'; // has invested in everything

/** The component showcase asks for a missing icon on purpose. */
const EXPECTED = /no-such-icon/;

let hint = '';
let hasFailed = false;

function reportError(text) {
  if (EXPECTED.test(text)) return;
  hasFailed = true;
  reportFault(text + hint);
}
watchUncaughtErrors(reportError);

const { createSandbox } = require('../../sandbox/app.ts', import.meta.url);
const phone = createPhone({ bundle: workerData.bundle, sandbox: createSandbox(), reportError });

async function tapTwice(app) {
  await waitFor('"Profile"', () => app.screen.press('Profile'));
  await waitFor('"Back"', () => app.screen.press('Back'));
  await waitForNewPage();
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
  await signIn(firstStart, PHONE_NUMBER);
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

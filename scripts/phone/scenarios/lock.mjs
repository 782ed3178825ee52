import { setTimeout as sleep } from 'node:timers/promises';
import { press, see, signIn, waitFor, waitForHome, waitUntilLoaded } from '../user.mjs';

const PHONE_NUMBER = '9000000003';

/** Signs in, and starts the app once more on a phone that has a lock screen by then. */
async function startLocked(phone) {
  const app = phone.startApp();
  await signIn(app, PHONE_NUMBER);
  app.lockScreen.setUp();
  return phone.startApp();
}

const waitForPrompt = ({ lockScreen }, kind) =>
  waitFor(`The prompt for ${kind}`, () => lockScreen.accepts() === kind);

async function unlock(app) {
  app.lockScreen.unlock();
  await waitForHome(app);
  await waitFor('The end of the lock', () => !app.screen.allText().includes('Unlock'));
}

export default [
  {
    name: 'An iPhone whose user forbids Face ID, and starts the app again',
    platforms: ['ios'],
    async run(phone) {
      const app = await startLocked(phone);
      await press(app, 'Don’t Allow');
      await press(app, 'Unlock');
      await waitForPrompt(app, 'Passcode');
      await unlock(app);
      const nextApp = phone.startApp();
      await see(nextApp, 'Passcode is required to open Parvel Money');
      await waitForPrompt(nextApp, 'Passcode');
      await unlock(nextApp);
    },
  },
  {
    name: 'A user who leaves the app while it starts',
    platforms: ['android'],
    async run(phone) {
      const app = await startLocked(phone);
      app.leave();
      await waitUntilLoaded(app);
      app.comeBack();
      await waitForPrompt(app, 'Fingerprint');
      await unlock(app);
    },
  },
  ...Object.entries({
    'just before the prompt opens': ({ lockScreen }) => lockScreen.isAsked(),
    'when the prompt is open': ({ lockScreen }) => lockScreen.accepts(),
  }).map(([moment, isThere]) => ({
    name: `A user who leaves the app ${moment}`,
    platforms: ['android'],
    async run(phone) {
      const app = await startLocked(phone);
      await waitFor('The moment', () => isThere(app));
      app.leave();
      await waitUntilLoaded(app);
      app.comeBack();
      await press(app, 'Unlock');
      await waitForPrompt(app, 'Fingerprint');
      await unlock(app);
    },
  })),
  {
    name: 'A press on "Unlock" while the prompt opens',
    platforms: ['android'],
    async run(phone) {
      const app = await startLocked(phone);
      await waitForPrompt(app, 'Fingerprint');
      await press(app, 'Unlock');
      await sleep(500);
      await waitForPrompt(app, 'Fingerprint');
      await unlock(app);
    },
  },
];

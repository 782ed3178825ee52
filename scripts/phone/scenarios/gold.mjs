import { setTimeout as sleep } from 'node:timers/promises';
import {
  press,
  pressOnNewPage,
  see,
  signIn,
  waitFor,
  waitForCheckout,
  waitUntilLoaded,
} from '../user.mjs';

const PHONE_NUMBER = '9000000003';
/** The gateway's page takes a moment to open. Only later does a touch show that it is gone. */
const OPENING_MS = 3100;

const ADDED = 'has been added to your portfolio';
const RESPONSE_MS = 1000;
/** Until the result has come, and the time for which it is shown would be over. */
const AWAY_MS = RESPONSE_MS + 8000;
const READING_MS = 3000;

/** Confirms a purchase of gold, and returns what the user can do at the gateway. */
async function goToCheckout(phone) {
  await signIn(phone.startApp(), PHONE_NUMBER);
  const app = phone.startApp('dazodazizaz://platform/bullion');
  await press(app, 'Buy more');
  await see(app, 'Choose an amount or quantity');
  await waitUntilLoaded(app);
  await pressOnNewPage(app, 'Buy one-time');
  await see(app, 'Total amount');
  await pressOnNewPage(app, 'Continue');
  return { app, cashfree: await waitForCheckout(app.sdks.cashfree) };
}

export default [
  {
    name: 'Gold, paid',
    async run(phone) {
      const { app, cashfree } = await goToCheckout(phone);
      await cashfree.complete();
      await see(app, 'All done!');
      const warning = app.spoken.find((text) => text.includes('do not pay again'));
      if (warning) throw new Error(`The page below speaks: ${warning}`);
    },
  },
  {
    name: 'Gold, declined',
    async run(phone) {
      const { app, cashfree } = await goToCheckout(phone);
      await cashfree.decline();
      await see(app, 'Your purchase was unsuccessful.');
    },
  },
  {
    name: 'Gold, closed',
    async run(phone) {
      const { app, cashfree } = await goToCheckout(phone);
      cashfree.cancel();
      await see(app, 'Payment Incomplete');
    },
  },
  {
    name: 'Gold, approved in another app by a user who comes back by a push',
    platforms: ['android'],
    async run(phone) {
      const { app, cashfree } = await goToCheckout(phone);
      await cashfree.vanish('SUCCESS');
      await see(app, 'All done!');
    },
  },
  {
    name: 'Gold, and a checkout that closes without a word',
    platforms: ['ios'],
    async run(phone) {
      const { app, cashfree } = await goToCheckout(phone);
      await cashfree.vanish();
      await sleep(OPENING_MS);
      await see(app, 'Waiting for your payment...');
      await press(app, 'Go back');
      await see(app, 'is not finished');
    },
  },
  {
    name: 'Gold, and an iPhone whose user goes back from the checkout',
    platforms: ['ios'],
    async run(phone) {
      const { app, cashfree } = await goToCheckout(phone);
      await cashfree.vanish();
      app.screen.uncover();
      await see(app, 'Payment Incomplete');
    },
  },
  {
    name: 'Gold, paid while the phone ends the app',
    async run(phone) {
      const { cashfree } = await goToCheckout(phone);
      await cashfree.vanish('SUCCESS', false);
      await see(phone.startApp(), ADDED);
    },
  },
  {
    name: 'Gold, whose result comes while its user is in another app',
    async run(phone) {
      const { cashfree } = await goToCheckout(phone);
      await cashfree.vanish('SUCCESS', false);
      phone.setResponseTime(RESPONSE_MS);
      const app = phone.startApp();
      await waitFor('The question for the result', () =>
        app.requests.some((url) => url.endsWith('/payments/status')),
      );
      app.leave();
      await sleep(AWAY_MS);
      app.comeBack();
      await sleep(READING_MS);
      if (!app.screen.allText().includes(ADDED)) throw new Error('The result has gone at once.');
    },
  },
];

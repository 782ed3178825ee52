import { setTimeout as sleep } from 'node:timers/promises';
import {
  expectNoDialog,
  press,
  pressOnNewPage,
  pressOnPage,
  see,
  signIn,
  waitForCheckout,
  waitForNewPage,
  waitUntilLoaded,
} from '../user.mjs';

const INVESTOR = '9000000009';
const BOND = 'dazodazizaz://dazodazizaz-asset/deccan2';
/** For so long the app believes that a checkout covers it. */
const COVERED_MS = 15_500;

/** Orders a bond and signs for it. Returns what the user can do at the gateway. */
async function goToCheckout(phone) {
  await signIn(phone.startApp(), INVESTOR);
  const app = phone.startApp(BOND);
  await see(app, 'Invest Now');
  await waitUntilLoaded(app);
  for (const label of ['Invest Now', 'Invest', 'Confirm']) {
    await pressOnNewPage(app, label);
  }
  await pressOnPage(app, 'Sign');
  await see(app, 'Select Payment Mode');
  await pressOnNewPage(app, 'Pay');
  return { app, razorpay: await waitForCheckout(app.sdks.razorpay) };
}

const expects = /RazorPay Payment/;

export default [
  {
    name: 'A bond, paid after a payment that was declined',
    async run(phone) {
      const { app, razorpay } = await goToCheckout(phone);
      await razorpay.decline();
      await razorpay.pay();
      await see(app, 'Your order has been placed successfully!');
    },
  },
  {
    name: 'A bond, declined',
    expects,
    async run(phone) {
      const { app, razorpay } = await goToCheckout(phone);
      await razorpay.decline();
      razorpay.giveUp();
      await see(app, 'Your payment failed\nYour bank declined the payment.');
    },
  },
  {
    name: 'A bond, declined, closed and bought again',
    expects,
    async run(phone) {
      const { app, razorpay } = await goToCheckout(phone);
      await razorpay.decline();
      razorpay.close();
      await see(app, 'Your payment failed\nYour bank declined the payment.');
      await press(app, 'OK');
      await see(app, 'Sorry, your order is not placed.');
      await waitUntilLoaded(app);
      await pressOnNewPage(app, 'Invest Now');
      await pressOnNewPage(app, 'Invest');
      expectNoDialog(app);
    },
  },
  {
    name: 'A bond, whose checkout is closed while the bank still works',
    expects,
    async run(phone) {
      const { app, razorpay } = await goToCheckout(phone);
      await razorpay.approveElsewhere();
      razorpay.close();
      await waitForNewPage();
      await waitUntilLoaded(app);
      expectNoDialog(app);
      await press(app, 'Invest Now');
      await see(app, 'Did you pay for');
    },
  },
  {
    name: 'A bond, and a lost connection',
    expects,
    async run(phone) {
      const { app, razorpay } = await goToCheckout(phone);
      razorpay.disconnect();
      await see(app, 'Your payment may be on its way');
    },
  },
  {
    name: 'A bond, and a checkout that never answers',
    async run(phone) {
      const { app, razorpay } = await goToCheckout(phone);
      razorpay.vanish();
      await sleep(COVERED_MS);
      await press(app, 'Invest Now');
      await see(app, 'We have not heard how it ended.');
    },
  },
];

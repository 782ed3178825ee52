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
const SHARE = 'dazodazizaz://unlisted-shares/KELVARA/live/INE9KLV01013';

/** Orders a share and signs for it. Returns what the user can do at the gateway. */
async function goToCheckout(phone) {
  await signIn(phone.startApp(), INVESTOR);
  const app = phone.startApp(SHARE);
  await see(app, 'Invest now');
  await waitUntilLoaded(app);
  await pressOnNewPage(app, 'Invest now');
  await pressOnNewPage(app, 'Proceed to Digio');
  await pressOnPage(app, 'Sign');
  await see(app, 'Select Payment Mode');
  await waitUntilLoaded(app);
  await pressOnNewPage(app, 'Pay Now');
  return { app, razorpay: await waitForCheckout(app.sdks.razorpay) };
}

export default [
  {
    name: 'A share, paid',
    async run(phone) {
      const { app, razorpay } = await goToCheckout(phone);
      await razorpay.pay();
      await see(app, 'Thank you for investing');
    },
  },
  {
    name: 'A share, whose checkout is closed, and opened again',
    expects: /RazorPay Payment/,
    async run(phone) {
      const { app, razorpay } = await goToCheckout(phone);
      razorpay.close();
      await see(app, 'Select Payment Mode');
      await waitForNewPage();
      expectNoDialog(app);
      await press(app, 'Pay Now');
      await waitForCheckout(razorpay);
      await razorpay.pay();
      await see(app, 'Thank you for investing');
    },
  },
];

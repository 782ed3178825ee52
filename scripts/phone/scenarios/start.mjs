import { signIn, waitForHome } from '../user.mjs';

const PHONE_NUMBER = '9000000003';

/** Each would make the start longer. */
const UNNEEDED = ['RNRazorpayCheckout', 'CashfreePgApi', 'RNGoogleSignin'];

export default [
  {
    name: 'A sign-in after an update of Android has broken the key of the storage',
    platforms: ['android'],
    expects: /can't be read/,
    async run(phone) {
      const app = phone.startApp();
      await signIn(app, PHONE_NUMBER);
      app.breakKeychains();
      await signIn(phone.startApp(), PHONE_NUMBER);
      await waitForHome(phone.startApp());
    },
  },
  {
    name: 'A start without the native part of any SDK',
    hasSdks: false,
    expects: /Apps Flyer Init/,
    async run(phone) {
      await signIn(phone.startApp(), PHONE_NUMBER);
      await waitForHome(phone.startApp());
    },
  },
  {
    name: 'A start with the SDKs, of which it runs only those that it needs',
    async run(phone) {
      await signIn(phone.startApp(), PHONE_NUMBER);
      const app = phone.startApp();
      await waitForHome(app);
      const loaded = UNNEEDED.filter((name) => app.usedModules().includes(name));
      if (loaded.length > 0) throw new Error(`The start has loaded ${loaded}.`);
    },
  },
];

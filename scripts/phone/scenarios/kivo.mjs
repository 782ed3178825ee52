import {
  expectNoDialog,
  press,
  pressOnNewPage,
  see,
  signIn,
  waitFor,
  waitForCheckout,
  waitForHome,
  waitForNewPage,
  waitUntilLoaded,
} from '../user.mjs';

/** Has passed the sister platform's own KYC. */
const INVESTOR = '9000000003';
const PAYMENT = /data-message="([^"]*KIVO_RZP[^"]*)"/;

/** The open web page signs the user in, and leads on to the page that its fragment names. */
async function readOffer(app) {
  const address = app.screen.pageAddress();
  await app.readPage(address);
  const { searchParams, hash } = new URL(address);
  return app.readPage(`${searchParams.get('redir')}view${hash.slice(1).split('?')[0]}`);
}

/** Opens a bond on the sister platform's page. */
async function openOffer(phone) {
  const app = phone.startApp();
  await signIn(app, INVESTOR);
  await waitForHome(app);
  await waitForNewPage();
  const [card] = /Deccan Growth.*?p\.a\./s.exec(app.screen.text());
  await press(app, card);
  await pressOnNewPage(app, 'Explore on Kivo');
  await waitFor('A web page', () => app.screen.pageAddress());
  await waitUntilLoaded(app);
  return app;
}

/** Pays on the sister platform's page. Returns what the user can do at the gateway. */
async function goToCheckout(phone) {
  const app = await openOffer(phone);
  const [, message] = PAYMENT.exec(await readOffer(app));
  app.screen.postFromPage(JSON.parse(message.replaceAll('&quot;', '"')));
  return { app, razorpay: await waitForCheckout(app.sdks.razorpay) };
}

const PAGE_ENDS = { ios: 'topContentProcessDidTerminate', android: 'topRenderProcessGone' };

export default [
  ...Object.entries(PAGE_ENDS).map(([platform, event]) => ({
    name: 'A page of Kivo that the system ends while the user is in another app',
    platforms: [platform],
    async run(phone) {
      const app = await openOffer(phone);
      const address = app.screen.pageAddress();
      app.leave();
      app.screen.endPage(event);
      await waitFor('Its end', () => !app.screen.pageAddress());
      app.comeBack();
      await waitFor('The page', () => app.screen.pageAddress() === address);
    },
  })),
  {
    name: 'The back button on a page of Kivo',
    platforms: ['android'],
    async run(phone) {
      const app = await openOffer(phone);
      app.screen.leavePage(new URL('#/order', app.screen.pageAddress()).href);
      app.pressBack();
      await waitFor('The page before', app.screen.isOnFirstPage);
      app.pressBack();
      await waitForHome(app);
    },
  },
  {
    name: 'A bond on Kivo, paid',
    async run(phone) {
      const { app, razorpay } = await goToCheckout(phone);
      await razorpay.pay();
      await see(app, 'Your order has been placed successfully!');
    },
  },
  {
    name: 'A bond on Kivo, whose checkout is closed',
    expects: /RazorPay Payment/,
    async run(phone) {
      const { app, razorpay } = await goToCheckout(phone);
      razorpay.close();
      await waitFor('The report', () => app.requests.some((url) => url.includes('pg/callback')));
      await waitForNewPage();
      expectNoDialog(app);
    },
  },
];

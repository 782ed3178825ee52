import { setTimeout as sleep } from 'node:timers/promises';
import {
  leaveForLong,
  press,
  pressOnNewPage,
  see,
  signIn,
  waitFor,
  waitForHome,
  waitForNewPage,
  waitUntilLoaded,
} from '../user.mjs';

const PHONE_NUMBER = '9000000003';
const NEW_PHONE_NUMBER = '9123456789';
const BRANCH = 'https://parvel.links.example/';
/** Whoever comes through this link signs up with the host of fixed deposits. */
const REFERRAL = `${BRANCH}invite?ref_code=ASHA&referrer_source=fd`;

const FAQ = 'https://servers.example/prod/web/faq?utm_source=mail';

/** Phones hand a link to React Native and to Branch's SDK. */
function openLink(app, link) {
  app.openLink(link);
  app.sdks.branch.comeBack(link);
}

async function beginSignUp(app) {
  await press(app, 'Get Started');
  await waitFor('The field for the number', () => app.screen.type(NEW_PHONE_NUMBER));
  await waitUntilLoaded(app);
  await waitForNewPage();
}

async function expectReferredSignUp(app) {
  await press(app, 'Get OTP');
  await waitFor('The referred sign-up', () => {
    app.screen.postFromPage({ outcome: 'token', value: 'a person' });
    return app.requests.some((url) => url.endsWith('/fd/auth/register'));
  });
}

function expectNothingPersonal(sdks) {
  for (const { events } of Object.values(sdks)) {
    if (!events) continue; // no service for analytics
    const sent = JSON.stringify(events);
    if (events.length === 0) throw new Error('A service got no event.');
    if (sent.includes(PHONE_NUMBER) || sent.includes('@'))
      throw new Error(`Personal data: ${sent}`);
  }
}

export default [
  {
    name: 'A referral link that starts the app, and returns that are no link',
    async run(phone) {
      const app = phone.startApp(REFERRAL);
      await waitUntilLoaded(app);
      app.sdks.branch.comeBack();
      openLink(app, 'com.parvelmoney.app://payment-result');
      // What Android's SDK leaves of links from Branch's pages.
      app.openLink('dazodazizaz://open');
      app.openLink('dazodazizaz://refer-dashboard?_branch_referrer=x');
      await sleep(200);
      await beginSignUp(app);
      await expectReferredSignUp(app);
    },
  },
  {
    name: 'A referral link while the app runs, and an app that was ended since',
    async run(phone) {
      const app = phone.startApp();
      await waitUntilLoaded(app);
      openLink(app, REFERRAL);
      await sleep(200);
      const nextApp = phone.startApp();
      await beginSignUp(nextApp);
      await expectReferredSignUp(nextApp);
    },
  },
  {
    name: 'A referral link that is known only after the number was typed',
    async run(phone) {
      const app = phone.startApp(REFERRAL);
      app.sdks.branch.setOnline(false);
      await beginSignUp(app);
      app.sdks.branch.setOnline(true);
      app.sdks.branch.comeBack();
      await sleep(200);
      await expectReferredSignUp(app);
    },
  },
  {
    name: 'Links to pages that only the website has',
    async run(phone) {
      const isOpen = (app) => () => app.openedUrls.includes(FAQ);
      const app = phone.startApp(FAQ);
      await waitFor('The page, for a user who is signed out', isOpen(app));
      await signIn(app, PHONE_NUMBER);
      const nextApp = phone.startApp();
      await waitForHome(nextApp);
      openLink(nextApp, FAQ);
      await waitFor('The page, for a user who is signed in', isOpen(nextApp));
    },
  },
  {
    name: 'Events and links of a user who is signed in',
    async run(phone) {
      const home = phone.startApp();
      await signIn(home, PHONE_NUMBER);
      await pressOnNewPage(home, 'View all FDs');
      await waitUntilLoaded(home);
      expectNothingPersonal(home.sdks);
      await waitFor('The user at Branch', () => home.sdks.branch.identity() !== '');
      const app = phone.startApp('dazodazizaz://contact');
      await see(app, 'Contact Us');
      await waitUntilLoaded(app);
      openLink(app, `${BRANCH}terms?$deeplink_path=terms-of-use`);
      await see(app, 'Terms');
    },
  },
  {
    name: 'A link to a bond, after a long time in other apps',
    async run(phone) {
      const app = phone.startApp();
      await signIn(app, PHONE_NUMBER);
      await leaveForLong(app);
      openLink(app, 'dazodazizaz://dazodazizaz-asset/deccan2');
      await see(app, 'Invest Now');
      await waitUntilLoaded(app); // a load that has failed is logged
    },
  },
  {
    name: 'A sign-out',
    async run(phone) {
      const app = phone.startApp();
      await signIn(app, PHONE_NUMBER);
      await waitFor('The user at Branch', () => app.sdks.branch.identity() !== '');
      await press(app, 'More');
      await pressOnNewPage(app, 'Logout');
      await see(app, 'Are you sure');
      await press(app, 'Logout');
      await waitFor('Nobody at Branch', () => app.sdks.branch.identity() === '');
    },
  },
];

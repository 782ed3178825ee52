import { setTimeout as sleep } from 'node:timers/promises';
import { press, pressOnNewPage, see, signIn, waitUntilLoaded } from '../user.mjs';

const INVESTOR = '9000000009';
/** Her bank account can't be verified without a document. */
const APPLICANT = '9000000007';
const BOND = 'dazodazizaz://dazodazizaz-asset/deccan2';
const KYC = 'dazodazizaz://platform/#/duradovodur-erarovov';
const TERMS = 'Terms, Conditions, and Disclaimer';

const HOME = 'dazodazizaz://platform/bullion';

/** Long enough for the app to ask for the user's state when it is opened again. */
const AWAY_MS = 14_000;

const PICKERS = { 'Choose from Gallery': 'Photos', 'Choose from Files': 'Files' };

async function openBond(phone) {
  await signIn(phone.startApp(), INVESTOR);
  const app = phone.startApp(BOND);
  await see(app, 'Invest Now');
  await waitUntilLoaded(app);
  return app;
}

/** Opens a layer over another one. */
async function openTerms(phone) {
  const app = await openBond(phone);
  for (const label of ['Invest Now', 'Invest', TERMS]) await pressOnNewPage(app, label);
  await see(app, 'Terms & Conditions');
  await waitUntilLoaded(app);
  return app;
}

/** Opens the step in which she uploads it. */
async function openBankProof(phone) {
  await signIn(phone.startApp(), APPLICANT);
  const app = phone.startApp(KYC);
  await see(app, 'Link your bank account');
  await waitUntilLoaded(app);
  app.screen.type('SAHB0000123');
  await see(app, 'Andheri West');
  await pressOnNewPage(app, 'Next');
  await pressOnNewPage(app, 'Upload manually');
  await see(app, 'Upload bank proof');
  await waitUntilLoaded(app);
  return app;
}

export default [
  {
    name: 'A link to the home screen while one layer lies over another',
    async run(phone) {
      const app = await openTerms(phone);
      app.openLink(HOME);
      await see(app, 'Digital Gold');
    },
  },
  {
    name: 'A link to the home screen while another page hides two layers',
    async run(phone) {
      const app = await openTerms(phone);
      app.openLink('dazodazizaz://contact');
      await sleep(200);
      app.openLink(HOME);
      await see(app, 'Digital Gold');
    },
  },
  {
    name: 'A link to the home screen just after a layer was opened',
    async run(phone) {
      const app = await openBond(phone);
      await press(app, 'View Payment Schedule');
      await sleep(100);
      app.openLink(HOME);
      await see(app, 'Digital Gold');
    },
  },
  {
    name: 'A session that has expired when its user comes back and opens a layer',
    expects: /session has expired/,
    async run(phone) {
      const app = await openBond(phone);
      app.leave();
      await sleep(AWAY_MS);
      await phone.expireSessions();
      phone.setResponseTime(300);
      app.comeBack();
      await press(app, 'View Payment Schedule');
      await see(app, 'Your session has expired');
    },
  },
  {
    name: 'Pickers that open once the sheet that offers them has closed',
    platforms: ['ios'], // Android has one picker for all
    async run(phone) {
      const app = await openBankProof(phone);
      for (const [source, picker] of Object.entries(PICKERS)) {
        await pressOnNewPage(app, 'Replace');
        await pressOnNewPage(app, source);
        await see(app, picker);
        await press(app, 'Cancel');
      }
    },
  },
];

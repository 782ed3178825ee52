import {
  press,
  pressOnNewPage,
  see,
  signIn,
  waitFor,
  waitForHome,
  waitUntilLoaded,
} from '../user.mjs';

const PHONE_NUMBER = '9000000003';
/** On the first slide, which the server configures, and on one of those that the app contains. */
const CONFIGURED = 'Everything';
const DEFAULT = 'The Parvel Money';

async function startAgain(phone, isFetched) {
  const app = phone.startApp();
  await see(app, CONFIGURED);
  await waitUntilLoaded(app);
  const hasFetched = app.requests.some((url) => url.endsWith('/remote-config'));
  if (hasFetched !== isFetched) throw new Error(`The configuration was fetched: ${hasFetched}`);
  return app;
}

export default [
  {
    name: 'A configuration from the server, which later starts ask for again',
    async run(phone) {
      const app = await startAgain(phone, true);
      await startAgain(phone, false);
      app.sdks.firebase.ageConfig(16);
      await startAgain(phone, true);
    },
  },
  {
    name: 'A first start without a connection',
    expects: /connect|Network/,
    async run(phone) {
      phone.setOnline(false);
      await see(phone.startApp(), DEFAULT);
    },
  },
  {
    name: 'A start without a Firebase project',
    expects: /No Firebase App/,
    async run(phone) {
      phone.startApp().sdks.firebase.removeProject();
      await signIn(phone.startApp(), PHONE_NUMBER);
      await waitForHome(phone.startApp());
    },
  },
  {
    name: 'A fault that ends the app, and a sign-out: what the crash reports know',
    expects: /An uncaught fault/,
    async run(phone) {
      const app = phone.startApp();
      const { firebase } = app.sdks;
      await signIn(app, PHONE_NUMBER);
      await waitFor('The user at Crashlytics', () => firebase.crashUser() !== '');
      firebase.crash('An uncaught fault');
      await waitFor('The report', () => firebase.errors[0]?.message === 'An uncaught fault');
      await press(app, 'More');
      await pressOnNewPage(app, 'Logout');
      await see(app, 'Are you sure');
      await press(app, 'Logout');
      await waitFor('Nobody at Crashlytics', () => firebase.crashUser() === '');
    },
  },
];

import { press, pressOnNewPage, see, waitFor, waitUntilLoaded } from '../user.mjs';

const NEW_PHONE_NUMBER = '9123456789';
const RECORD = /\/database\/signups\/919123456789\.json/;
const MESSAGE = '<#> 1234 is your OTP for Parvel Money. SandboxHash';

/** Builds for real servers open Google's bot check before each step. */
async function passBotCheck(app, text) {
  await waitFor(`"${text}"`, () => {
    app.screen.postFromPage({ outcome: 'token', value: 'a person' });
    return app.screen.text().includes(text);
  });
  await waitUntilLoaded(app);
}

async function requestCode(app) {
  await press(app, 'Get Started');
  await waitFor('The field for the number', () => app.screen.type(NEW_PHONE_NUMBER));
  await waitUntilLoaded(app);
  await pressOnNewPage(app, 'Get OTP');
  await passBotCheck(app, 'Enter the OTP');
  await waitFor('The record of the sign-up', () => app.requests.some((url) => RECORD.test(url)));
}

async function pressGoogle(app) {
  await pressOnNewPage(app, 'Continue with Google');
}

async function chooseInGoogle(app, outcome, ...values) {
  await pressGoogle(app);
  await waitFor("Google's accounts", app.sdks.google.isOpen);
  app.sdks.google[outcome](...values);
}

/** Android's alerts have a button of ours, those of iOS one of the system's. */
function dismissAlert({ dialogs }) {
  const alert = dialogs.at(-1);
  if (alert.buttons.length > 0) alert.press(alert.buttons[0]);
  else dialogs.pop();
}

export default [
  {
    name: 'A code that fills itself in, and Google sign-in without Play services',
    platforms: ['android'],
    expects: /Google sign-in|Action/,
    async run(phone) {
      const app = phone.startApp();
      await requestCode(app);
      app.sdks.smsRetriever.receive(MESSAGE);
      await passBotCheck(app, 'Connect your email');
      app.sdks.google.removePlayServices();
      await pressGoogle(app);
      await see(app, 'needs Google Play services');
    },
  },
  {
    name: 'A sign-up with Google, closed, failed and done',
    expects: /Google sign-in/,
    async run(phone) {
      const app = phone.startApp();
      await requestCode(app);
      app.screen.type('1234');
      await passBotCheck(app, 'Connect your email');

      await chooseInGoogle(app, 'close');
      await see(app, 'Cannot sign-up with Google. Please try again.');
      dismissAlert(app);
      await chooseInGoogle(app, 'fail');
      await see(app, 'Google sign-in failed. Please try again.');
      dismissAlert(app);
      await chooseInGoogle(app, 'choose', 'asha.rao@gmail.example');
      await see(app, 'Tell us what');
      if (app.sdks.google.account()) throw new Error('The phone still knows the Google account.');
    },
  },
];

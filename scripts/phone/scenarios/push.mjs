import {
  expectNoDialog,
  press,
  pressOnNewPage,
  see,
  signIn,
  waitFor,
  waitForHome,
  waitForNewPage,
} from '../user.mjs';

const ASHA = '9000000003';
const VIKRAM = '9000000004';
const LINK = 'dazodazizaz://contact';

const notification = (messageId, url = LINK) => ({
  messageId,
  data: { url },
  notification: { title: 'Gold', body: 'Up 4 %' },
});

/** Android hands a push of Airship to the listeners of Cloud Messaging as well. */
const AIRSHIP_PUSH = {
  title: 'Gold',
  alert: 'Up 4 %',
  extras: { 'com.urbanairship.push.PUSH_ID': 'a', '^d': LINK },
};
const AIRSHIP_MESSAGE = {
  messageId: 'a',
  data: {
    'com.urbanairship.title': 'Gold',
    'com.urbanairship.push.ALERT': 'Up 4 %',
    'com.urbanairship.actions': JSON.stringify({ '^d': LINK }),
  },
};

function expect(what, isTrue) {
  if (!isTrue) throw new Error(`Expected ${what}.`);
}

/** The app shows the push in an alert, so the system must not. */
async function openFromAlert(app) {
  await see(app, 'Up 4 %');
  expect('one alert', app.dialogs.length === 1);
  expect('no notification besides', app.sdks.airship.notifications().length === 0);
  await press(app, 'Check Now');
  await see(app, 'Contact Us');
}

export default [
  {
    name: 'A push while the app is open, on the first start',
    platforms: ['android'],
    async run(phone) {
      const app = phone.startApp();
      app.sdks.messaging.forgetPermission();
      await signIn(app, ASHA);
      await see(app, 'Allow notifications?');
      await press(app, 'Allow');
      await waitFor('The push token', () => app.sdks.messaging.token());
      app.sdks.messaging.receive(AIRSHIP_MESSAGE);
      await app.sdks.airship.receive(AIRSHIP_PUSH);
      await openFromAlert(app);
    },
  },
  {
    name: 'Notifications that are refused, and then allowed in the settings',
    async run(phone) {
      const app = phone.startApp();
      const { messaging } = app.sdks;
      messaging.forgetPermission();
      await signIn(app, ASHA);
      await see(app, 'Allow notifications?');
      await press(app, 'Don’t allow');
      await see(app, 'Enable Notifications');
      await press(app, 'Open Settings');
      await waitFor('The settings', app.isInBackground);
      messaging.allow();
      app.comeBack();
      await waitFor('The push token', () => messaging.token());
      expectNoDialog(app);
      messaging.receive(AIRSHIP_MESSAGE);
      await app.sdks.airship.receive(AIRSHIP_PUSH);
      await openFromAlert(app);
    },
  },
  {
    name: 'A push while the app is open',
    platforms: ['ios'],
    async run(phone) {
      const app = phone.startApp();
      await signIn(app, ASHA);
      await app.sdks.airship.receive(AIRSHIP_PUSH);
      await openFromAlert(app);
    },
  },
  {
    name: 'A push while the app starts',
    platforms: ['android'],
    async run(phone) {
      await signIn(phone.startApp(), ASHA);
      const app = phone.startApp();
      app.sdks.messaging.receive(notification('s'));
      await openFromAlert(app);
    },
  },
  {
    name: 'A pop-up that comes while the app is closed',
    platforms: ['android'],
    async run(phone) {
      const app = phone.startApp();
      await signIn(app, ASHA);
      app.leave();
      const data = { subType: 'popUp', triggerScreen: 'HomeScreen', title: 'Gold is up 4 %' };
      app.sdks.messaging.receiveInBackground({ messageId: 'p', data });
      await waitForNewPage();
      await see(phone.startApp(), 'Gold is up 4 %');
    },
  },
  {
    name: 'Notifications that are tapped while the app runs, and that start it',
    async run(phone) {
      phone.startApp().sdks.messaging.startBy(notification('1'));
      const signedOut = phone.startApp();
      signIn(signedOut, ASHA).catch(() => {}); // the page covers the home screen
      await see(signedOut, 'Contact Us');

      signedOut.sdks.messaging.startBy(notification('2'));
      await see(phone.startApp(), 'Contact Us');

      const started = phone.startApp();
      started.sdks.airship.tap(LINK);
      await see(started, 'Contact Us');

      const running = phone.startApp();
      await waitForHome(running);
      running.sdks.messaging.tap(notification('3'));
      await see(running, 'Contact Us');
    },
  },
  {
    name: 'The next user of a phone gets no push of the last one',
    async run(phone) {
      const app = phone.startApp();
      const { airship, messaging } = app.sdks;
      await signIn(app, ASHA);
      await waitFor('Her push token', () => airship.namedUser() && messaging.token());
      const user = airship.namedUser();
      const token = messaging.token();
      await airship.receive({ title: 'Your order', extras: {} }, { isForeground: false });

      messaging.tap(notification('4', 'dazodazizaz://platform/more'));
      await pressOnNewPage(app, 'Logout');
      await see(app, 'Are you sure');
      messaging.setOnline(false);
      await press(app, 'Logout');
      await waitFor('Nobody at Airship', () => !airship.namedUser());
      await waitFor('An empty lock screen', () => airship.notifications().length === 0);
      expect('the old token without a connection', messaging.token() === token);

      const next = phone.startApp();
      await signIn(next, VIKRAM);
      await waitFor('The next user at Airship', () => next.sdks.airship.namedUser());
      expect('the link to stay closed', !next.screen.text().includes('Logout'));
      expect('another user', next.sdks.airship.namedUser() !== user);
      await waitFor(
        'Another push token',
        () => ![undefined, token].includes(next.sdks.messaging.token()),
      );
    },
  },
];

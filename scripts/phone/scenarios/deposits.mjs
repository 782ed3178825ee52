import { signIn, waitFor, waitForNewPage, waitUntilLoaded } from '../user.mjs';

const PHONE_NUMBER = '9000000003';

export default [
  {
    name: "A visit to the deposit partner's app, and a second one",
    async run(phone) {
      await signIn(phone.startApp(), PHONE_NUMBER);
      const app = phone.startApp('dazodazizaz://platform/fd');
      const { upswing } = app.sdks;
      for (const visits of [1, 2]) {
        await waitUntilLoaded(app);
        await waitForNewPage();
        await waitFor('The user at the partner', () => {
          if (!upswing.isOpen()) app.screen.press('Book FD Now'); // iPhones notice a return by a press
          return upswing.answers.length === visits;
        });
        if (!upswing.answers.at(-1).token) throw new Error('The partner got no session.');
        upswing.close();
      }
      const sessions = app.requests.filter((url) => url.endsWith('/registerUserForFD'));
      if (sessions.length !== 2) throw new Error(`${sessions.length} sessions for two visits`);
    },
  },
];

import { signIn, waitForHome } from '../user.mjs';

const PHONE_NUMBER = '9000000003';

export default [
  {
    name: 'A start without the native part of any SDK',
    hasSdks: false,
    async run(phone) {
      await signIn(phone.startApp(), PHONE_NUMBER);
      await waitForHome(phone.startApp());
    },
  },
];

import { createRouter } from './router';

const ACCOUNTS = [
  {
    email: 'asha.rao@gmail.example',
    name: 'Asha Rao',
    given_name: 'Asha',
    family_name: 'Rao',
  },
  {
    email: 'vikram.mehta@gmail.example',
    name: 'Vikram Mehta',
    given_name: 'Vikram',
    family_name: 'Mehta',
  },
];

/** Looks up an account by access token. The stand-in sign-in uses the e-mail address as token. */
export const readGoogleAccount = (accessToken?: string) =>
  ACCOUNTS.find(({ email }) => email === accessToken);

export const google = createRouter().post('/userinfo', (context) => {
  const account = readGoogleAccount(context.req.query('access_token'));
  return account ? context.json(account) : context.json({ error: 'invalid_token' }, 401);
});

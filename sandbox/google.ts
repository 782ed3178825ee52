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

/** The account that an access token of the stand-in sign-in opens: its address is the token. */
export const readGoogleAccount = (accessToken?: string) =>
  ACCOUNTS.find(({ email }) => email === accessToken);

export const google = createRouter().post('/userinfo', (context) => {
  const account = readGoogleAccount(context.req.query('access_token'));
  return account ? context.json(account) : context.json({ error: 'invalid_token' }, 401);
});

jest.mock('@/settings/build', () => ({
  ...jest.requireActual('@/settings/build'),
  isSandbox: false,
}));

import { airship } from './airship';
import { branch } from './branch';
import { googleSignIn } from './googleSignIn';

test('outside the sandbox nothing pretends to work', async () => {
  await expect(googleSignIn.signIn()).rejects.toThrow('Google sign-in is not available');
  await expect(branch.setIdentity('7')).rejects.toThrow();
  const end = branch.onOpenComplete(() => {});
  end();
  expect(airship.channelId()).toBe('');
});

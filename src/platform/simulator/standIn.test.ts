jest.mock('@/settings/build', () => ({
  ...jest.requireActual('@/settings/build'),
  isSandbox: false,
}));

jest.mock('../sdk/realSdks', () => ({ realSdks: {} }));

jest.mock('react-native/Libraries/Linking/Linking', () => ({
  default: { getInitialURL: async () => 'dazodazizaz://about', addEventListener: jest.fn() },
}));

import { Linking } from 'react-native';
import { airship } from '../sdk/airship';
import { branch } from '../sdk/branch';
import { googleSignIn } from '../sdk/googleSignIn';
import { razorpay } from '../sdk/razorpay';
import { standIn } from './standIn';

test('outside the sandbox, the real SDK is loaded once, at the first call', async () => {
  const load = jest.fn(() => ({ pay: async (amount: number) => amount }));
  const sdk = { ...standIn('Payment', load, { pay: async () => 0 }) };
  expect(load).not.toHaveBeenCalled();
  expect([await sdk.pay(5), await sdk.pay(7)]).toEqual([5, 7]);
  expect(load).toHaveBeenCalledTimes(1);
});

test('without a real SDK, calls reject', async () => {
  await expect(googleSignIn.signIn()).rejects.toThrow('Google sign-in is not available');
  await expect(branch.setIdentity('7')).rejects.toThrow();
  await expect(razorpay.open({} as never)).rejects.toThrow('Online payment is not available');
  const unsubscribe = airship.onDeepLink(() => {});
  unsubscribe();
  expect(airship.channelId()).toBe('');
});

test('plain links reach the app without the link SDK', async () => {
  const links: unknown[] = [];
  await branch.start();
  branch.onOpenComplete((parameters) => links.push(parameters?.['+non_branch_link']));
  const [, onUrl] = jest.mocked(Linking.addEventListener).mock.calls[0] ?? [];
  onUrl?.({ url: 'dazodazizaz://contact' });
  await branch.openUrl('dazodazizaz://profile');
  expect(links).toEqual(['dazodazizaz://about', 'dazodazizaz://contact', 'dazodazizaz://profile']);
});

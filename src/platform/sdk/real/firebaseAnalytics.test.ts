import { firebaseAnalytics } from './firebaseAnalytics';

const mockSend = jest.fn();
jest.mock('@react-native-firebase/analytics', () => ({
  getAnalytics: () => ({}),
  /** The SDK checks names like this, in a longer list. */
  logEvent(_analytics: object, name: string, parameters: object) {
    if (!/^[a-z]\w{0,39}$/i.test(name) || /^(firebase_\w+|error)$/.test(name))
      throw new Error(name);
    mockSend(name, parameters);
  },
}));

test.each([
  ['Bond_Viewed', 'Bond_Viewed'],
  ['11AXF-27_bid.confirmed now', 'e_11AXF_27_bid_confirmed_now'],
  ['error', 'e_error'],
  [`9${'x'.repeat(44)}`, `e_9${'x'.repeat(37)}`],
])('%s is logged as %s', async (name, valid) => {
  await firebaseAnalytics.logEvent(name, {});
  expect(mockSend).toHaveBeenLastCalledWith(valid, {});
});

test('values become texts and numbers that the SDK takes', async () => {
  const values = { units: 3, isNew: true, none: null, bond: { code: 'A' }, title: 'x'.repeat(200) };
  await firebaseAnalytics.logEvent('Event', values);
  expect(mockSend).toHaveBeenLastCalledWith('Event', {
    units: 3,
    isNew: 'true',
    bond: '{"code":"A"}',
    title: 'x'.repeat(100),
  });
});

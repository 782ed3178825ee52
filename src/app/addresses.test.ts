import { DeeplinkService } from '@/services/DeeplinkService';
import { addressesOf } from './addresses';

const { getPathFromState, getStateFromPath } = addressesOf(
  DeeplinkService.POST_LOGIN_LINKING_CONFIG,
);

const session = { token: 'secret' };

test.each([
  [[{ name: 'HomeScreen', params: { session } }], '/'],
  [[{ name: 'HomeScreen', params: { session, segment: 'bonds' } }], '/platform/bonds'],
  [
    [{ name: 'BondDetailsScreen', params: { bondCode: 'GOLD 24', session } }],
    '/dazodazizaz-asset/GOLD%2024',
  ],
  // Without an address of its own.
  [[{ name: 'Profile' }, { name: 'PaymentModeScreen', params: { session } }], '/profile'],
])('the address shows nothing but what its path names: %j', (routes, address) => {
  expect(getPathFromState({ routes })).toBe(address);
});

test('an address opens its screen above home', () => {
  expect(getStateFromPath('/platform/bonds?session=x')?.routes).toEqual([
    { name: 'HomeScreen', params: { segment: 'bonds' } },
  ]);
  expect(getStateFromPath('/profile')?.routes).toEqual([
    { name: 'HomeScreen' },
    { name: 'Profile', params: {} },
  ]);
  expect(getStateFromPath('/components')).toBeUndefined();
});

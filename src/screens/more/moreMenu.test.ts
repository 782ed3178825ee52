/*
 * Checks the menu as plain data: how many rows each kind of user and platform gets, and which name
 * heads the list.
 */
import { type MoreMenuOptions, moreMenu } from './moreMenu';

const menu = (options: Partial<MoreMenuOptions>) =>
  moreMenu({
    user: { name: 'Asha Rao', email: 'asha@mail.example' },
    thirdPartyData: null,
    blogUrl: '',
    version: '2.5.0',
    platform: 'ios',
    server: 'https://api.example/',
    installationId: 'an-id',
    pushToken: 'a-token',
    ...options,
  });

// The full list has 14 rows. Android loses the deletion row, and staff gain four: 14 + 4 = 18 on
// iOS, 17 on Android.
test.each<[Partial<MoreMenuOptions>, number, string]>([
  [{}, 14, 'Version'],
  [{ platform: 'android' }, 13, 'Version'],
  [{ user: {} }, 14, 'Version'],
  [{ user: { email: 'kavya@parvelmoney.example' } }, 18, 'PushNotificationToken'],
  [
    { user: { email: 'kavya@parvelmoney.example' }, platform: 'android' },
    17,
    'PushNotificationToken',
  ],
])('for %j there are %i rows, the last being %s', (options, count, last) => {
  const rows = menu(options);
  expect(rows).toHaveLength(count);
  expect(rows.at(-1)?.action).toBe(last);
  expect(rows.some(({ action }) => action === 'DeleteAccount')).toBe(
    options.platform !== 'android',
  );
});

// Dots and extra spaces are removed. The KYC name " . " has nothing left after that, so the
// account name is used. With neither name, the label itself becomes "Profile" and the second line
// stays empty.
test.each([
  [' Asha   Rao. ', 'A. Rao', 'Asha Rao', 'Profile'],
  [' . ', 'A. Rao', 'A Rao', 'Profile'],
  [undefined, '', 'Profile', ''],
  [undefined, undefined, 'Profile', undefined],
])('profile row for KYC name "%s" and account name "%s"', (kyc, name, label, label1) => {
  const [profile] = menu({ user: { name }, thirdPartyData: { name: kyc } });
  expect(profile).toMatchObject({ label, label1 });
});

import { ENVIRONMENTS } from '@/settings/environments';
import { DeeplinkService } from './DeeplinkService';
import { routeOfLink } from './linkedRoute';

const { PRE_LOGIN_LINKING_CONFIG, POST_LOGIN_LINKING_CONFIG } = DeeplinkService;
const WEB = ENVIRONMENTS.PROD.web;

test.each([
  ['dazodazizaz://profile', { name: 'Profile', params: {} }],
  [`${WEB}platform`, { name: 'HomeScreen', params: {} }],
  [`${WEB}platform/bonds?utm_source=mail`, { name: 'HomeScreen', params: { segment: 'bonds' } }],
  [
    `${WEB}platform/#/dazodazizaz-asset/GOLD%2024`,
    { name: 'BondDetailsScreen', params: { bondCode: 'GOLD 24' } },
  ],
  [
    `${ENVIRONMENTS.UAT.bondsWeb}dazodazizaz-asset/ipo/NCD1`,
    { name: 'IpoAssetDetailsScreen', params: { assetCode: 'NCD1' } },
  ],
  [`${WEB}platform/#/duradovodur-erarovov`, { name: 'UserKyc', params: {} }],
  [
    'dazodazizaz://unlisted-shares/NSE/finance/INE721I01024',
    {
      name: 'UnlistedEquityAssetDetailsScreen',
      params: { assetCode: 'NSE', category: 'finance', isin: 'INE721I01024' },
    },
  ],
  ['dazodazizaz://unlisted-shares/NSE', undefined],
  // Must not show a third-party page under the title "About Us".
  ['dazodazizaz://about?uri=https://foreign.example', { name: 'AboutUs', params: {} }],
  [`${WEB}about#team`, { name: 'AboutUs', params: {} }],
  [`${WEB}platform/#/profile#bank`, { name: 'Profile', params: {} }],
  ['https://foreign.example/profile', undefined],
  ['dazodazizaz://VerifyOtpScreen', undefined],
])('%s opens %o', (link, route) => {
  expect(routeOfLink(link, POST_LOGIN_LINKING_CONFIG)).toEqual(route);
});

test('a link cannot bypass the sign-in', () => {
  expect(routeOfLink('dazodazizaz://profile', PRE_LOGIN_LINKING_CONFIG)).toBeUndefined();
  expect(routeOfLink('dazodazizaz://login', PRE_LOGIN_LINKING_CONFIG)?.name).toBe('LoginScreen');
});

test('a login link passes on only its referral and campaign parameters', () => {
  const link = `${WEB}platform/#/login?ref_code=ASHA&utm_source=mail&token=other#form`;
  expect(routeOfLink(link, PRE_LOGIN_LINKING_CONFIG)?.params).toEqual({
    ref_code: 'ASHA',
    utm_source: 'mail',
  });
});

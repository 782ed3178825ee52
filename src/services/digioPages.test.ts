import { API_ENDPOINT, ENVIRONMENTS } from '@/settings/environments';
import {
  isESignMessage,
  isESignReturnUrl,
  isKycCallbackUrl,
  isShareESignReturnUrl,
  stocksBaseOf,
} from './digioPages';

const KYC = `${API_ENDPOINT}zefbonds/digio/onboarding/kycCallback/app`;
const E_SIGN = `${API_ENDPOINT}zefbonds/digio/redirectionUrl/app`;

test.each([
  [`${KYC}?status=success&message=done`, true, false],
  [`${KYC}?status=success`, false, false],
  [`${E_SIGN}?digio_doc_id=DID1&status=success&message=done`, false, true],
  [`${E_SIGN}?status=success&message=done`, false, false],
  [`https://evil.example/?${KYC}&${E_SIGN}&status=success&message=done`, false, false],
])('%s: KYC callback %s, e-sign return %s', (url, isKyc, isESign) => {
  expect([isKycCallbackUrl(url, API_ENDPOINT), isESignReturnUrl(url)]).toEqual([isKyc, isESign]);
});

const { PROD, UAT } = ENVIRONMENTS;
const CUSTOM = 'https://staging.example/';

test.each([
  [PROD.main, PROD.stocks, '?id=1&status=success&message=done', true],
  [PROD.main, PROD.stocks, '?id=1&status=success', false],
  [PROD.main, PROD.main, '?id=1&status=success&message=done', false],
  [PROD.main, UAT.stocks, '?id=1&status=success&message=done', false],
  [CUSTOM, CUSTOM, '?id=1&status=failed&message=refused', true],
])(
  'with the main API %s, a share order returning to %s with %s: %s',
  (main, host, query, expected) => {
    const url = `${host}zefbonds/digio/unlistedEquities/redirectionUrl/app${query}`;
    expect(isShareESignReturnUrl(url, stocksBaseOf(main))).toBe(expected);
  },
);

test.each([
  ['{"action":"DIGIO_ESIGN"}', true],
  ['{"action":"GO_BACK"}', false],
  ['DIGIO_ESIGN', false],
  ['null', false],
])('the message %s closes the page: %s', (message, expected) => {
  expect(isESignMessage(message)).toBe(expected);
});

import { address, list, setting } from './build';
import { ENVIRONMENTS } from './environments';

/** Icons, pictures and animations are fetched from here by path. */
export const ASSET_HOST = address(process.env.EXPO_PUBLIC_ASSET_HOST, 'asset-host/');
/** A second address, under the company's own domain, that a few pictures are kept at. */
export const ASSET_DOMAIN = address(process.env.EXPO_PUBLIC_ASSET_DOMAIN, 'asset-host/');

export const WEB_SITE_NAME = setting(process.env.EXPO_PUBLIC_WEB_SITE_NAME, 'parvelmoney.example');

/** Stands behind the copyright sign. */
export const RIGHTS_NOTICE = setting(
  process.env.EXPO_PUBLIC_RIGHTS_NOTICE,
  '2021-2026 Parvel Money',
);

/** What a newspaper writes about the interest on fixed deposits. */
export const FD_RATES_ARTICLE = address(
  process.env.EXPO_PUBLIC_FD_RATES_ARTICLE,
  'prod/web/blog/fd-rates-at-ten-year-high',
);

export const SUPPORT_EMAIL = setting(
  process.env.EXPO_PUBLIC_SUPPORT_EMAIL,
  'support@parvelmoney.example',
);
export const SUPPORT_PHONES: readonly string[] = list(
  setting(process.env.EXPO_PUBLIC_SUPPORT_PHONES, '+912200000001,+912200000002'),
);

export const HELP_LINKS = {
  termsAndConditions: `${ENVIRONMENTS.PROD.web}terms-of-use`,
  dematHowTo: address(process.env.EXPO_PUBLIC_DEMAT_HOW_TO, 'asset-host/help/demat-how-to.pdf'),
  findMyPan: address(process.env.EXPO_PUBLIC_FIND_MY_PAN, 'asset-host/help/find-my-pan.pdf'),
  findMyDemat: address(process.env.EXPO_PUBLIC_FIND_MY_DEMAT, 'asset-host/help/find-my-demat.pdf'),
  whatIsCML: address(process.env.EXPO_PUBLIC_WHAT_IS_CML, 'asset-host/help/what-is-a-cml.pdf'),
};

/** Parts of an e-mail address that mark a member of staff. */
export const STAFF_EMAIL_MARKERS: readonly string[] = list(
  setting(process.env.EXPO_PUBLIC_STAFF_EMAILS, '@parvelmoney.example'),
);

/** Members of staff by their addresses. */
export const INTERNAL_USERS: readonly string[] = list(
  setting(
    process.env.EXPO_PUBLIC_INTERNAL_USERS,
    ['anita', 'bharat', 'divya', 'farhan', 'kavya', 'nikhil', 'priya', 'rohan']
      .map((name) => `${name}@parvelmoney.example`)
      .join(),
  ),
);

/** Put before the e-mail address when staff sign in as somebody else; the server knows it too. */
export const STAFF_LOGIN_PREFIX = setting(
  process.env.EXPO_PUBLIC_STAFF_LOGIN_PREFIX,
  '_staff_user_',
);

/** Typed as a one-time code it opens the staff tools. Unset, there is no such code. */
export const HIDDEN_STAFF_CODE = process.env.EXPO_PUBLIC_HIDDEN_STAFF_CODE || undefined;

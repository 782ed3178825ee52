import { list, setting, urlSetting } from './build';
import { ENVIRONMENTS } from './environments';

/** The base URL of icons, images and animations. */
export const ASSET_HOST = urlSetting(process.env.EXPO_PUBLIC_ASSET_HOST, 'asset-host/');
/** A second asset host, on the company's own domain, that serves a few images. */
export const ASSET_DOMAIN = urlSetting(process.env.EXPO_PUBLIC_ASSET_DOMAIN, 'asset-host/');

/** Lottie files for a successful order: one that is made to loop, and one that plays once. */
export const ORDER_PLACED_ANIMATION =
  process.env.EXPO_PUBLIC_ORDER_PLACED_ANIMATION ||
  `${ASSET_HOST}app/images/animations/Check-Circle-2.json`;
export const ORDER_OVERVIEW_ANIMATION =
  process.env.EXPO_PUBLIC_ORDER_OVERVIEW_ANIMATION ||
  `${ASSET_HOST}app/images/animations/success-v2.json`;

export const REFERRAL_POPUP_IMAGE =
  process.env.EXPO_PUBLIC_REFERRAL_POPUP_IMAGE ||
  `${ASSET_HOST}app/images/webp/referral/referral-popup.webp`;

export const REFERRAL_GIFT_BANNER =
  process.env.EXPO_PUBLIC_REFERRAL_GIFT_BANNER ||
  `${ASSET_HOST}images/webp/parvel-gift-banner.webp`;

/** The code of the bond whose yield is advertised for a first investment. */
export const REFERENCE_BOND = setting(process.env.EXPO_PUBLIC_REFERENCE_BOND, 'deccan2');
/** The images of the hand-off to the sister platform. Its checkout shows `logo` too. */
export const KIVO_IMAGES = {
  appLogo: process.env.EXPO_PUBLIC_APP_LOGO || `${ASSET_HOST}app/images/png/parvel-logo.png`,
  arrow: process.env.EXPO_PUBLIC_KIVO_ARROW || `${ASSET_HOST}app/images/png/kivo-arrow.png`,
  strip: process.env.EXPO_PUBLIC_KIVO_STRIP || `${ASSET_HOST}app/images/png/kivo-logo-strip.png`,
  logo: process.env.EXPO_PUBLIC_KIVO_LOGO || `${ASSET_HOST}app/images/png/kivo-logo.png`,
};

export const WEB_SITE_NAME = setting(process.env.EXPO_PUBLIC_WEB_SITE_NAME, 'parvelmoney.example');

/** Of the company that runs the app, for disclaimers. */
export const LEGAL_NAME = setting(
  process.env.EXPO_PUBLIC_LEGAL_NAME,
  'Parvel Money Private Limited',
);
/** The text after the copyright sign. */
export const RIGHTS_NOTICE = setting(
  process.env.EXPO_PUBLIC_RIGHTS_NOTICE,
  `2021-${new Date().getFullYear()} Parvel Money`,
);

export const BLOG_URL = `${ENVIRONMENTS.PROD.web}blog/`;

/** A newspaper article on fixed deposit rates. */
export const FD_RATES_ARTICLE = urlSetting(
  process.env.EXPO_PUBLIC_FD_RATES_ARTICLE,
  'prod/web/blog/fd-rates-at-ten-year-high',
);

/** The charts in the risk disclosure of bonds and debentures. An unset one is left out. */
export const DIVERSIFICATION_CHART = urlSetting(
  process.env.EXPO_PUBLIC_DIVERSIFICATION_CHART,
  'asset-host/app/images/disclosure/diversification.png',
);
export const RISK_RETURN_CHART = urlSetting(
  process.env.EXPO_PUBLIC_RISK_RETURN_CHART,
  'asset-host/app/images/disclosure/risk-and-return.png',
);

/** The PDFs that the pages of the two debentures link to. */
export const MLD_DOCUMENTS = {
  acceleratorPresentation: urlSetting(
    process.env.EXPO_PUBLIC_ACCELERATOR_MLD_PRESENTATION,
    'asset-host/mld/accelerator-presentation.pdf',
  ),
  balancedPresentation: urlSetting(
    process.env.EXPO_PUBLIC_BALANCED_MLD_PRESENTATION,
    'asset-host/mld/balanced-presentation.pdf',
  ),
  issuerPresentation: urlSetting(
    process.env.EXPO_PUBLIC_MLD_ISSUER_PRESENTATION,
    'asset-host/mld/issuer-presentation.pdf',
  ),
  issuerMemorandum: urlSetting(
    process.env.EXPO_PUBLIC_MLD_ISSUER_MEMORANDUM,
    'asset-host/mld/issuer-memorandum.pdf',
  ),
};

/** The page on which users book a call about debentures. */
export const CONSULTATION_URL = urlSetting(
  process.env.EXPO_PUBLIC_CONSULTATION_URL,
  'prod/web/talk-to-an-expert',
);

/** Where the US stocks partner and its broker publish their terms. */
export const STOCKS_PARTNER_SITE = urlSetting(
  process.env.EXPO_PUBLIC_STOCKS_PARTNER_SITE,
  'partner/stocks/',
);
export const STOCKS_BROKER_SITE = urlSetting(
  process.env.EXPO_PUBLIC_STOCKS_BROKER_SITE,
  'partner/stocks-broker/',
);

export const SUPPORT_EMAIL = setting(
  process.env.EXPO_PUBLIC_SUPPORT_EMAIL,
  'support@parvelmoney.example',
);
export const SUPPORT_PHONES: readonly string[] = list(
  setting(process.env.EXPO_PUBLIC_SUPPORT_PHONES, '+912200000001,+912200000002'),
);

/**
 * The account that receives bank transfers. The number and the IFSC are for bonds and debentures:
 * each order for unlisted shares has its own.
 */
export const COLLECTION_ACCOUNT = {
  accountNumber: setting(process.env.EXPO_PUBLIC_COLLECTION_ACCOUNT_NUMBER, '000405012345'),
  ifsc: setting(process.env.EXPO_PUBLIC_COLLECTION_IFSC, 'SAHB0000004'),
  beneficiaryName: setting(
    process.env.EXPO_PUBLIC_COLLECTION_BENEFICIARY,
    'Parvel Money Private Limited',
  ),
  branch: setting(process.env.EXPO_PUBLIC_COLLECTION_BRANCH, 'Nariman Point, Mumbai'),
  bankName: setting(process.env.EXPO_PUBLIC_COLLECTION_BANK, 'Sahyadri Bank'),
};

export const HELP_LINKS = {
  termsAndConditions: `${ENVIRONMENTS.PROD.web}terms-of-use`,
  dematHowTo: urlSetting(process.env.EXPO_PUBLIC_DEMAT_HOW_TO, 'asset-host/help/demat-how-to.pdf'),
  findMyPan: urlSetting(process.env.EXPO_PUBLIC_FIND_MY_PAN, 'asset-host/help/find-my-pan.pdf'),
  findMyDemat: urlSetting(
    process.env.EXPO_PUBLIC_FIND_MY_DEMAT,
    'asset-host/help/find-my-demat.pdf',
  ),
  whatIsCML: urlSetting(process.env.EXPO_PUBLIC_WHAT_IS_CML, 'asset-host/help/what-is-a-cml.pdf'),
};

/** Substrings that identify a staff e-mail address. */
export const STAFF_EMAIL_MARKERS: readonly string[] = list(
  setting(process.env.EXPO_PUBLIC_STAFF_EMAILS, '@parvelmoney.example'),
);

/** Staff e-mail addresses. */
export const INTERNAL_USERS: readonly string[] = list(
  setting(
    process.env.EXPO_PUBLIC_INTERNAL_USERS,
    ['anita', 'bharat', 'divya', 'farhan', 'kavya', 'nikhil', 'priya', 'rohan']
      .map((name) => `${name}@parvelmoney.example`)
      .join(),
  ),
);

/** Prefixed to the e-mail address when staff sign in as another user. Must match the server's. */
export const STAFF_LOGIN_PREFIX = setting(
  process.env.EXPO_PUBLIC_STAFF_LOGIN_PREFIX,
  '_staff_user_',
);

/** Entering this as an OTP opens the staff tools. Disabled when unset. */
export const HIDDEN_STAFF_CODE = process.env.EXPO_PUBLIC_HIDDEN_STAFF_CODE || undefined;

import { list, setting, urlSetting } from './build';
import { ENVIRONMENTS } from './environments';

const { UAT, INDIA, PROD } = ENVIRONMENTS;
const DEV = {
  web: setting(process.env.EXPO_PUBLIC_DEV_WEB),
  bondsWeb: setting(process.env.EXPO_PUBLIC_DEV_BONDS_WEB),
  fdWeb: setting(process.env.EXPO_PUBLIC_DEV_FD_WEB),
  stocksWeb: setting(process.env.EXPO_PUBLIC_DEV_STOCKS_WEB),
};

const UAT_FD_WEB = urlSetting(process.env.EXPO_PUBLIC_UAT_FD_WEB, 'uat/web/fd/');
const INDIA_FD_WEB = urlSetting(process.env.EXPO_PUBLIC_INDIA_FD_WEB, 'india/web/fd/');
const PROD_FD_WEB = urlSetting(process.env.EXPO_PUBLIC_PROD_FD_WEB, 'prod/web/fd/');
const INDIA_STOCKS_WEB = urlSetting(process.env.EXPO_PUBLIC_INDIA_STOCKS_WEB, 'india/web/stocks/');
const PROD_STOCKS_WEB = urlSetting(process.env.EXPO_PUBLIC_PROD_STOCKS_WEB, 'prod/web/stocks/');

/** The deep link service's domains: live, test, and the alternate of each. */
export const LINK_DOMAINS = list(setting(process.env.EXPO_PUBLIC_LINK_DOMAINS));

/** The app's own URL schemes, as in app.config.ts. */
export const APP_SCHEMES = ['dazodazizaz://', 'kivoeasy://'] as const;

/** The path prefix of the web app's routes. */
export const WEB_APP_PATH = 'platform/#/';

export const WEB_APP_ROUTES = {
  dashboard: 'dazodazizaz-dashboard',
  profile: 'dazodazizaz-profile',
  vault: 'duradovodur-erarovov',
} as const;

const webApp = (base: string) => base && base + WEB_APP_PATH;
const sitePrefixes = (base: string) => [base, webApp(base)];

const COMPANY_SITES = [DEV.web, UAT.web, INDIA.web, PROD.web].filter(Boolean);

/** The prefixes of the links that the app handles. */
export const LINK_PREFIXES: readonly string[] = [
  ...LINK_DOMAINS,
  ...COMPANY_SITES.flatMap(sitePrefixes),
  ...[DEV.fdWeb, UAT_FD_WEB, INDIA_FD_WEB].flatMap(sitePrefixes),
  PROD_FD_WEB,
  PROD_FD_WEB && `${webApp(PROD_FD_WEB)}PRVL`,
  ...[UAT.bondsWeb, DEV.bondsWeb, INDIA.bondsWeb, PROD.bondsWeb].flatMap(sitePrefixes),
  ...[UAT.kivoWeb, PROD.kivoWeb, INDIA.kivoWeb],
  ...[UAT.kivoWeb, INDIA.kivoWeb, PROD.kivoBondsWeb].map(webApp),
  ...APP_SCHEMES,
  ...[PROD_STOCKS_WEB, DEV.stocksWeb, INDIA_STOCKS_WEB],
].filter(Boolean);

/** The prefix of FD website links that open the partner's app. The redirect target follows it. */
export const FD_PARTNER_LINK = PROD_FD_WEB && `${webApp(PROD_FD_WEB)}PRVL?action=webview&redirect`;

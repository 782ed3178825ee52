import { address, list, setting } from './build';
import { ENVIRONMENTS } from './environments';

const { UAT, INDIA, PROD } = ENVIRONMENTS;
const DEV = {
  web: setting(process.env.EXPO_PUBLIC_DEV_WEB),
  bondsWeb: setting(process.env.EXPO_PUBLIC_DEV_BONDS_WEB),
  fdWeb: setting(process.env.EXPO_PUBLIC_DEV_FD_WEB),
  stocksWeb: setting(process.env.EXPO_PUBLIC_DEV_STOCKS_WEB),
};

const UAT_FD_WEB = address(process.env.EXPO_PUBLIC_UAT_FD_WEB, 'uat/web/fd/');
const INDIA_FD_WEB = address(process.env.EXPO_PUBLIC_INDIA_FD_WEB, 'india/web/fd/');
const PROD_FD_WEB = address(process.env.EXPO_PUBLIC_PROD_FD_WEB, 'prod/web/fd/');
const INDIA_STOCKS_WEB = address(process.env.EXPO_PUBLIC_INDIA_STOCKS_WEB, 'india/web/stocks/');
const PROD_STOCKS_WEB = address(process.env.EXPO_PUBLIC_PROD_STOCKS_WEB, 'prod/web/stocks/');

/** Of the link service: live, test, and the second pair of both. */
const LINK_DOMAINS = list(setting(process.env.EXPO_PUBLIC_LINK_DOMAINS));

/** The web app names its pages after this. */
export const WEB_APP_PATH = 'platform/#/';

const webApp = (base: string) => base && base + WEB_APP_PATH;
const pages = (base: string) => [base, webApp(base)];

const MAKER_WEB = [DEV.web, UAT.web, INDIA.web, PROD.web].filter(Boolean);

/** What the links begin with that the app follows. */
export const LINK_PREFIXES: readonly string[] = [
  ...LINK_DOMAINS,
  ...MAKER_WEB.flatMap(pages),
  ...[DEV.fdWeb, UAT_FD_WEB, INDIA_FD_WEB].flatMap(pages),
  PROD_FD_WEB,
  PROD_FD_WEB && `${webApp(PROD_FD_WEB)}PRVL`,
  ...[UAT.bondsWeb, DEV.bondsWeb, INDIA.bondsWeb, PROD.bondsWeb].flatMap(pages),
  ...[UAT.kivoWeb, PROD.kivoWeb, INDIA.kivoWeb],
  ...[UAT.kivoWeb, INDIA.kivoWeb, PROD.kivoBondsWeb].map(webApp),
  'dazodazizaz://',
  'kivoeasy://',
  ...[PROD_STOCKS_WEB, DEV.stocksWeb, INDIA_STOCKS_WEB],
].filter(Boolean);

/** Where the documents of unlisted shares lie, on each of the company's web sites. */
export const SHARE_DOCUMENTS = MAKER_WEB.map(
  (base) => `${webApp(base)}dazodazizaz-asset/unlistedequities/`,
);

/** A link of the web site for deposits into the partner's own app; the target follows. */
export const FD_PARTNER_LINK = PROD_FD_WEB && `${webApp(PROD_FD_WEB)}PRVL?action=webview&redirect`;

import { setting, urlSetting } from './build';

export type EnvironmentName = 'PROD' | 'UAT' | 'INDIA';

/** The base URLs of one environment. Each ends in "/". */
export interface Environment {
  /** The main API. */
  main: string;
  bonds: string;
  stocks: string;
  fd: string;
  /** The bullion partner's API. */
  bullion: string;
  /** The sister platform's API, website and bonds website. */
  kivo: string;
  kivoWeb: string;
  kivoBondsWeb: string;
  /** The website and the bonds web app. */
  web: string;
  bondsWeb: string;
  recaptchaSiteKey: string;
}

export const ENVIRONMENTS: Record<EnvironmentName, Environment> = {
  PROD: {
    main: urlSetting(process.env.EXPO_PUBLIC_PROD_MAIN, 'prod/main/'),
    bonds: urlSetting(process.env.EXPO_PUBLIC_PROD_BONDS, 'prod/bonds/'),
    stocks: urlSetting(process.env.EXPO_PUBLIC_PROD_STOCKS, 'prod/stocks/'),
    fd: urlSetting(process.env.EXPO_PUBLIC_PROD_FD, 'prod/fd/'),
    bullion: urlSetting(process.env.EXPO_PUBLIC_PROD_BULLION, 'prod/bullion/'),
    kivo: urlSetting(process.env.EXPO_PUBLIC_PROD_KIVO, 'prod/kivo/'),
    kivoWeb: urlSetting(process.env.EXPO_PUBLIC_PROD_KIVO_WEB, 'prod/kivo/web/'),
    kivoBondsWeb: urlSetting(process.env.EXPO_PUBLIC_PROD_KIVO_BONDS_WEB, 'prod/kivo/web/bonds/'),
    web: urlSetting(process.env.EXPO_PUBLIC_PROD_WEB, 'prod/web/'),
    bondsWeb: urlSetting(process.env.EXPO_PUBLIC_PROD_BONDS_WEB, 'prod/web/bonds/'),
    recaptchaSiteKey: setting(process.env.EXPO_PUBLIC_PROD_RECAPTCHA_KEY, 'sandbox-prod'),
  },
  UAT: {
    main: urlSetting(process.env.EXPO_PUBLIC_UAT_MAIN, 'uat/main/'),
    bonds: urlSetting(process.env.EXPO_PUBLIC_UAT_BONDS, 'uat/bonds/'),
    stocks: urlSetting(process.env.EXPO_PUBLIC_UAT_STOCKS, 'uat/stocks/'),
    fd: urlSetting(process.env.EXPO_PUBLIC_UAT_FD, 'uat/fd/'),
    bullion: urlSetting(process.env.EXPO_PUBLIC_UAT_BULLION, 'uat/bullion/'),
    kivo: urlSetting(process.env.EXPO_PUBLIC_UAT_KIVO, 'uat/kivo/'),
    kivoWeb: urlSetting(process.env.EXPO_PUBLIC_UAT_KIVO_WEB, 'uat/kivo/web/'),
    kivoBondsWeb: urlSetting(process.env.EXPO_PUBLIC_UAT_KIVO_BONDS_WEB, 'uat/kivo/web/bonds/'),
    web: urlSetting(process.env.EXPO_PUBLIC_UAT_WEB, 'uat/web/'),
    bondsWeb: urlSetting(process.env.EXPO_PUBLIC_UAT_BONDS_WEB, 'uat/web/bonds/'),
    recaptchaSiteKey: setting(process.env.EXPO_PUBLIC_UAT_RECAPTCHA_KEY, 'sandbox-uat'),
  },
  INDIA: {
    main: urlSetting(process.env.EXPO_PUBLIC_INDIA_MAIN, 'india/main/'),
    bonds: urlSetting(process.env.EXPO_PUBLIC_INDIA_BONDS, 'india/bonds/'),
    stocks: urlSetting(process.env.EXPO_PUBLIC_INDIA_STOCKS, 'india/stocks/'),
    fd: urlSetting(process.env.EXPO_PUBLIC_INDIA_FD, 'india/fd/'),
    // The bullion partner has no separate host for this environment.
    bullion: urlSetting(process.env.EXPO_PUBLIC_PROD_BULLION, 'prod/bullion/'),
    kivo: urlSetting(process.env.EXPO_PUBLIC_INDIA_KIVO, 'india/kivo/'),
    kivoWeb: urlSetting(process.env.EXPO_PUBLIC_INDIA_KIVO_WEB, 'india/kivo/web/'),
    kivoBondsWeb: urlSetting(process.env.EXPO_PUBLIC_INDIA_KIVO_BONDS_WEB, 'india/kivo/web/bonds/'),
    web: urlSetting(process.env.EXPO_PUBLIC_INDIA_WEB, 'india/web/'),
    bondsWeb: urlSetting(process.env.EXPO_PUBLIC_INDIA_BONDS_WEB, 'india/web/bonds/'),
    recaptchaSiteKey: setting(process.env.EXPO_PUBLIC_INDIA_RECAPTCHA_KEY, 'sandbox-india'),
  },
};

/** The main API that the app starts on. */
export const API_ENDPOINT = setting(process.env.EXPO_PUBLIC_API_ENDPOINT, ENVIRONMENTS.UAT.main);

/** The environment with this main API; undefined for a custom base URL. */
export function environmentNameOf(mainBase: string): EnvironmentName | undefined {
  const names = Object.keys(ENVIRONMENTS) as EnvironmentName[];
  return names.find((name) => ENVIRONMENTS[name].main === mainBase);
}

export function environmentOf(mainBase: string): Environment | undefined {
  const name = environmentNameOf(mainBase);
  return name && ENVIRONMENTS[name];
}

/** The base URLs that may receive the user's token. The bullion partner uses its own token. */
export const OWN_HOSTS: readonly string[] = [
  API_ENDPOINT,
  ...Object.values(ENVIRONMENTS).flatMap((environment) => [
    environment.main,
    environment.bonds,
    environment.stocks,
    environment.fd,
    environment.web,
    environment.bondsWeb,
    environment.kivo,
    environment.kivoWeb,
    environment.kivoBondsWeb,
  ]),
].filter(Boolean);

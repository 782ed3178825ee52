/** The sandbox answers for these, on the paths that it has for each environment. */
const ORIGIN = 'https://servers.example';

const HOSTS = {
  MAIN: 'main/',
  BONDS: 'bonds/',
  STOCKS: 'stocks/',
  FD: 'fd/',
  BULLION: 'bullion/',
  KIVO: 'kivo/',
  KIVO_WEB: 'kivo/web/',
  KIVO_BONDS_WEB: 'kivo/web/bonds/',
  WEB: 'web/',
  BONDS_WEB: 'web/bonds/',
};

/** The settings of a build for real servers. */
export const REAL_SERVERS = {
  EXPO_PUBLIC_API_ENDPOINT: `${ORIGIN}/prod/main/`,
  ...Object.fromEntries(
    Object.entries(HOSTS).map(([name, path]) => [
      `EXPO_PUBLIC_PROD_${name}`,
      `${ORIGIN}/prod/${path}`,
    ]),
  ),
  EXPO_PUBLIC_PROD_RECAPTCHA_KEY: 'site-key',
  EXPO_PUBLIC_ASSET_HOST: `${ORIGIN}/asset-host/`,
  EXPO_PUBLIC_ASSET_DOMAIN: `${ORIGIN}/asset-host/`,
  EXPO_PUBLIC_LINK_DOMAINS: 'https://parvel.links.example/',
  EXPO_PUBLIC_AIRSHIP_KEY: 'airship-key',
  EXPO_PUBLIC_AIRSHIP_SECRET: 'airship-secret',
  EXPO_PUBLIC_APPSFLYER_KEY: 'appsflyer-key',
  EXPO_PUBLIC_APPSFLYER_STORE_ID: '1234567890',
  EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID: 'web.apps.googleusercontent.com',
  EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID: 'ios.apps.googleusercontent.com',
  EXPO_PUBLIC_GOOGLE_USER_INFO: `${ORIGIN}/google/userinfo`,
  EXPO_PUBLIC_SMS_APP_HASH: 'AppHash1234',
};

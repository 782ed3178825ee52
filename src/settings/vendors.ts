import { setting, urlSetting } from './build';

/** Third-party keys have no defaults: sandbox builds use stand-ins that need none. */
export const AIRSHIP = {
  appKey: setting(process.env.EXPO_PUBLIC_AIRSHIP_KEY),
  appSecret: setting(process.env.EXPO_PUBLIC_AIRSHIP_SECRET),
};

export const APPSFLYER = {
  devKey: setting(process.env.EXPO_PUBLIC_APPSFLYER_KEY),
  storeId: setting(process.env.EXPO_PUBLIC_APPSFLYER_STORE_ID),
};

/** The host of the payment gateway's browser SDK. */
export const CASHFREE_SDK_HOST = urlSetting(
  process.env.EXPO_PUBLIC_CASHFREE_SDK_HOST,
  'partner/gateway/',
);

/**
 * What precedes "/#/gateway" in the URLs of Digio's pages. The sandbox serves them under a path, on
 * whichever host name the app doesn't use.
 */
export const DIGIO_GATEWAY_HOST = setting(
  process.env.EXPO_PUBLIC_DIGIO_GATEWAY_HOST,
  '/partner/document-locker',
);

export const GOOGLE_SIGN_IN = {
  webClientId: setting(process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID),
  iosClientId: setting(process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID),
  userInfo: urlSetting(process.env.EXPO_PUBLIC_GOOGLE_USER_INFO, 'google/userinfo'),
};

/** Identifies the app's OTP messages to Android's SMS Retriever. */
export const SMS_APP_HASH = setting(process.env.EXPO_PUBLIC_SMS_APP_HASH, 'SandboxHash');

/** Deep links into the fixed deposit partner's app use `web` on Android and `scheme` on iOS. */
export const UPSWING = {
  web: urlSetting(process.env.EXPO_PUBLIC_UPSWING_ADDRESS, 'upswing'),
  scheme: setting(process.env.EXPO_PUBLIC_UPSWING_SCHEME, 'upswing'),
};

/** The base of the web links that open a WhatsApp chat. */
export const WHATSAPP_SHORT_LINK = process.env.EXPO_PUBLIC_WHATSAPP_SHORT_LINK || 'https://wa.me/';

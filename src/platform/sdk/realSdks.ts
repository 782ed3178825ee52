import { requireOptionalNativeModule } from 'expo';
import { TurboModuleRegistry } from 'react-native';

/**
 * An SDK whose native part is missing must not be loaded: most throw then, and Metro reports that as a
 * fatal error, which ends a release build.
 */
const ifLinked =
  <Sdk>(nativeModule: string, load: () => Sdk) =>
  (): Sdk | undefined =>
    TurboModuleRegistry.get(nativeModule) || requireOptionalNativeModule(nativeModule)
      ? load()
      : undefined;

const FIREBASE = 'NativeRNFBTurboApp';

/** The vendors' SDKs for `standIn`. Each is loaded when it is first used, and never in the sandbox. */
export const realSdks = {
  airship: ifLinked(
    'RNAirship',
    () => (require('./real/airship') as typeof import('./real/airship')).airship,
  ),
  appsFlyer: ifLinked(
    'RNAppsFlyer',
    () => (require('./real/appsFlyer') as typeof import('./real/appsFlyer')).appsFlyer,
  ),
  branch: ifLinked(
    'RNBranch',
    () => (require('./real/branch') as typeof import('./real/branch')).branch,
  ),
  cashfree: ifLinked(
    'CashfreePgApi',
    () => (require('./real/cashfree') as typeof import('./real/cashfree')).cashfree,
  ),
  razorpay: ifLinked(
    'RNRazorpayCheckout',
    () => (require('./real/razorpay') as typeof import('./real/razorpay')).razorpay,
  ),
  cloudMessaging: ifLinked(
    FIREBASE,
    () =>
      (require('./real/cloudMessaging') as typeof import('./real/cloudMessaging')).cloudMessaging,
  ),
  crashlytics: ifLinked(
    FIREBASE,
    () => (require('./real/crashlytics') as typeof import('./real/crashlytics')).crashlytics,
  ),
  firebaseAnalytics: ifLinked(
    FIREBASE,
    () =>
      (require('./real/firebaseAnalytics') as typeof import('./real/firebaseAnalytics'))
        .firebaseAnalytics,
  ),
  googleSignIn: ifLinked(
    'RNGoogleSignin',
    () => (require('./real/googleSignIn') as typeof import('./real/googleSignIn')).googleSignIn,
  ),
  realtimeDatabase: ifLinked(
    FIREBASE,
    () =>
      (require('./real/realtimeDatabase') as typeof import('./real/realtimeDatabase'))
        .realtimeDatabase,
  ),
  remoteConfig: ifLinked(
    FIREBASE,
    () => (require('./real/remoteConfig') as typeof import('./real/remoteConfig')).remoteConfig,
  ),
  smsRetriever: ifLinked(
    'SmsRetriever',
    () => (require('./real/smsRetriever') as typeof import('./real/smsRetriever')).smsRetriever,
  ),
  upswingSdk: ifLinked(
    'UpswingSdkModule',
    () => (require('./real/upswingSdk') as typeof import('./real/upswingSdk')).upswingSdk,
  ),
};

import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseEnv } from 'node:util';
import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';
import withMissingFeatures from './plugins/withMissingFeatures';

// `expo prebuild` runs in development mode and skips this env file, but releases are built from its
// output.
const productionFile = join(__dirname, '.env.production');
const env = {
  ...(existsSync(productionFile) ? parseEnv(readFileSync(productionFile, 'utf8')) : {}),
  ...process.env,
};

/** Reads a setting that would be ignored in silence if it had another form. */
function readChecked(name: string, form: RegExp, rule: string): string {
  const value = env[name] ?? '';
  if (value && !form.test(value)) throw new Error(`${name} must ${rule}.`);
  return value;
}

// Over-the-air updates replace the app's code, so only updates signed with our key are accepted.
const { UPDATES_URL, UPDATES_CERTIFICATE } = env;
if (UPDATES_URL && !UPDATES_CERTIFICATE) {
  throw new Error('UPDATES_CERTIFICATE must name the certificate that updates are signed with.');
}
const updates: ExpoConfig['updates'] = UPDATES_URL
  ? {
      url: UPDATES_URL,
      // The app checks for updates itself and prompts first. A check at launch would install an
      // update that the user declined. But an update that ends the app at its start can only be
      // replaced without a prompt.
      checkAutomatically: 'ON_ERROR_RECOVERY',
      codeSigningCertificate: UPDATES_CERTIFICATE,
      codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
    }
  : { enabled: false };

/** Pods whose headers include React Native's: as frameworks they would not compile. */
const STATIC_PODS = [
  'RNFBApp',
  'RNFBAnalytics',
  'RNFBCrashlytics',
  'RNFBMessaging',
  'RNFBRemoteConfig',
  'react-native-appsflyer',
];
const sdkPlugins: NonNullable<ExpoConfig['plugins']> = [
  './plugins/withAirshipPush.js',
  // Google's libraries for iOS have to be frameworks.
  ['expo-build-properties', { ios: { useFrameworks: 'static', forceStaticLinking: STATIC_PODS } }],
];

/** The files of the Firebase project. Its plugins need both: see also react-native.config.js. */
const { GOOGLE_SERVICES_JSON, GOOGLE_SERVICE_INFO_PLIST } = env;
const hasFirebase = Boolean(GOOGLE_SERVICES_JSON && GOOGLE_SERVICE_INFO_PLIST);
if (hasFirebase) {
  sdkPlugins.push(
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    // Otherwise iPhones would have to ask whether the app may track.
    ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
    '@react-native-firebase/crashlytics',
  );
}

/** iOS returns from Google to a URL scheme named after the client. Sign-in ends the app without it. */
const GOOGLE_CLIENT = /^(.+)\.apps\.googleusercontent\.com$/;
const googleClientId = readChecked(
  'EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID',
  GOOGLE_CLIENT,
  'end in ".apps.googleusercontent.com"',
);
if (googleClientId) {
  const iosUrlScheme = googleClientId.replace(GOOGLE_CLIENT, 'com.googleusercontent.apps.$1');
  sdkPlugins.push(['@react-native-google-signin/google-signin', { iosUrlScheme }]);
}

/** Android resolves a font by this family name, iOS by the same name inside the font file. */
const face = (typeface: string, folder: string, weight: number, style: string) => ({
  fontFamily: `${typeface}-${style}`,
  path: `@expo-google-fonts/${folder}/${weight}${style}/${typeface}_${weight}${style}.ttf`,
  weight,
});
const faces = [
  face('RedditSans', 'reddit-sans', 200, 'ExtraLight'),
  face('RedditSans', 'reddit-sans', 300, 'Light'),
  face('RedditSans', 'reddit-sans', 400, 'Regular'),
  face('RedditSans', 'reddit-sans', 500, 'Medium'),
  face('RedditSans', 'reddit-sans', 600, 'SemiBold'),
  face('RedditSans', 'reddit-sans', 700, 'Bold'),
  face('RedditSans', 'reddit-sans', 800, 'ExtraBold'),
  face('RedditSans', 'reddit-sans', 900, 'Black'),
  face('Roboto', 'roboto', 400, 'Regular'),
  face('Roboto', 'roboto', 600, 'SemiBold'),
];
const fonts = {
  android: {
    fonts: faces.map(({ fontFamily, path, weight }) => ({
      fontFamily,
      fontDefinitions: [{ path, weight }],
    })),
  },
  ios: { fonts: faces.map(({ path }) => path) },
};

const linkDomains = readChecked(
  'EXPO_PUBLIC_LINK_DOMAINS',
  /^https:\/\/[^,]+(,\s*https:\/\/[^,]+)*$/,
  'list addresses like "https://<domain>/", separated by commas',
);
/** Of URLs that are separated by commas. */
const hostsOf = (urls = '') =>
  urls.split(',').flatMap((url) => /^https:\/\/([^/]+)/.exec(url.trim())?.[1] ?? []);

/** Hosts for App Links and Universal Links. Each site must also list the app on its side. */
const linkHosts = Object.entries(env)
  .filter(([name]) => /^EXPO_PUBLIC_(\w+_WEB|LINK_DOMAINS)$/.test(name))
  .flatMap(([, urls]) => hostsOf(urls));
const hosts = [...new Set(linkHosts)];
const intentFilters = [
  {
    action: 'VIEW',
    autoVerify: true,
    data: hosts.map((host) => ({ scheme: 'https', host })),
    category: ['BROWSABLE', 'DEFAULT'],
  },
];

/** `canOpenURL` finds only the apps whose schemes are declared. */
const UPI_SCHEMES = [
  'upi',
  'gpay',
  'phonepe',
  'paytmmp',
  'paytm',
  'bhim',
  'tez',
  'credpay',
  'amazonpay',
];
const QUERIED_SCHEMES = ['http', 'https', 'mailto', 'tel', 'whatsapp', ...UPI_SCHEMES];

/**
 * Added by Expo's template and libraries; the app uses none of them. VIBRATE and ACCESS_WIFI_STATE stay:
 * a vendor's SDK that uses them would end the app if they were missing.
 */
const UNUSED_PERMISSIONS = [
  'android.permission.SYSTEM_ALERT_WINDOW',
  'android.permission.READ_EXTERNAL_STORAGE',
  'android.permission.DOWNLOAD_WITHOUT_NOTIFICATION',
  'android.permission.CAMERA',
  'android.permission.RECORD_AUDIO',
];

// Updates over the air reach only builds with the same version. Raise it with every change of native code:
// `npm version minor --no-git-tag-version`.
const [major = 0, minor = 0, patch = 0] = version.split('.').map(Number);
/** Google Play accepts only a higher one than before: 20800 for version 2.8.0. */
const versionCode = major * 10_000 + minor * 100 + patch;

const config: ExpoConfig = {
  name: 'Parvel Money',
  slug: 'parvel-money',
  version,
  scheme: ['dazodazizaz', 'kivoeasy'],
  platforms: ['android', 'ios', 'web'],
  orientation: 'portrait',
  web: { bundler: 'metro', output: 'single' },
  icon: './src/assets/images/icon.png',
  android: {
    package: 'com.parvelmoney.app',
    versionCode,
    googleServicesFile: hasFirebase ? GOOGLE_SERVICES_JSON : undefined,
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    allowBackup: false,
    blockedPermissions: UNUSED_PERMISSIONS,
    ...(hosts.length > 0 && { intentFilters }),
    adaptiveIcon: {
      foregroundImage: './src/assets/images/android-icon-foreground.png',
      monochromeImage: './src/assets/images/android-icon-monochrome.png',
      backgroundColor: '#283A97',
    },
  },
  ios: {
    bundleIdentifier: 'com.parvelmoney.app',
    // The app encrypts only with the system's own libraries, which Apple exempts.
    config: { usesNonExemptEncryption: false },
    googleServicesFile: hasFirebase ? GOOGLE_SERVICE_INFO_PLIST : undefined,
    infoPlist: {
      // Apple asks for it, since Razorpay's library could find the location. The app never does.
      NSLocationWhenInUseUsageDescription:
        'Web pages of our partners that open in Parvel Money may ask for your location.',
      // "Save Image" in the share sheet ends the app without this text.
      NSPhotoLibraryAddUsageDescription:
        'Parvel Money saves the badges that you share as pictures.',
      UIBackgroundModes: ['remote-notification'],
    },
    // An archive for the store replaces the value. Builds for the sandbox get no pushes, and Apple signs
    // apps that may get them for paying members only.
    entitlements: env.EXPO_PUBLIC_API_ENDPOINT ? { 'aps-environment': 'development' } : undefined,
    ...(hosts.length > 0 && { associatedDomains: hosts.map((host) => `applinks:${host}`) }),
  },
  runtimeVersion: { policy: 'appVersion' },
  updates,
  plugins: [
    ['./plugins/withRegisteredName.js', { name: 'DazodaZizaz' }],
    ['./plugins/withQueriedSchemes.js', { schemes: QUERIED_SCHEMES }],
    './plugins/withLightTheme.js',
    './plugins/withDownloads.js',
    './plugins/withNewLinks.js',
    './plugins/withLauncher.js',
    './plugins/withoutBackup.js',
    './plugins/withGradleMemory.js',
    './plugins/withRazorpayVersions.js',
    ['./plugins/withBranch.js', { key: env.BRANCH_KEY, domains: hostsOf(linkDomains) }],
    ['./plugins/withNotificationIcon.js', { svg: 'src/assets/images/mark.svg' }],
    // Without the advertising id of iPhones, the app needs no permission to track.
    ['react-native-appsflyer', { shouldUseStrictMode: true }],
    [
      'expo-local-authentication',
      { faceIDPermission: 'Parvel Money uses Face ID to unlock the app.' },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: 'Parvel Money uploads the photos of documents that you choose.',
        // On iOS a file field of any web page offers the camera, for photos and videos.
        cameraPermission: 'Parvel Money takes photos of documents that you upload.',
        microphonePermission: 'Parvel Money records the sound of videos that you upload.',
      },
    ],
    ['expo-font', fonts],
    '@config-plugins/react-native-pdf',
    [
      'expo-splash-screen',
      { image: './src/assets/images/splash-icon.png', imageWidth: 160, backgroundColor: '#FFFFFF' },
    ],
    ...sdkPlugins,
  ],
  experiments: { reactCompiler: true },
};

export default withMissingFeatures(config, env);

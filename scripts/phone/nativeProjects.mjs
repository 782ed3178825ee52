import { cpSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { report, run } from '../run.mjs';

/** All that prebuild reads, but AppsFlyer's keys: it has to say that they are missing. */
const SETTINGS = `
EXPO_PUBLIC_API_ENDPOINT=https://api.parvel.example/
EXPO_PUBLIC_PROD_WEB=https://www.parvel.example/
EXPO_PUBLIC_LINK_DOMAINS=https://parvel.app.link/,https://parvel-alternate.app.link/
EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID=1-a.apps.googleusercontent.com
BRANCH_KEY=key_live_example
UPDATES_URL=https://updates.parvel.example/
UPDATES_CERTIFICATE=updates.pem
GOOGLE_SERVICES_JSON=google.json
GOOGLE_SERVICE_INFO_PLIST=google.plist
`;

const SCHEMES = ['whatsapp', 'tel', 'mailto', 'upi', 'gpay', 'phonepe', 'paytmmp', 'bhim', 'tez'];
const BLOCKED = ['SYSTEM_ALERT_WINDOW', 'READ_EXTERNAL_STORAGE', 'CAMERA', 'RECORD_AUDIO'];

const MANIFEST = 'android/app/src/main/AndroidManifest.xml';
const APP_DELEGATE = 'ios/ParvelMoney/AppDelegate.swift';
const INFO_PLIST = 'ios/ParvelMoney/Info.plist';

/** What the generated files contain with any settings. */
const ALWAYS = {
  'android/app/src/main/java/com/parvelmoney/app/MainActivity.kt': [
    /getMainComponentName.*"DazodaZizaz"/,
    /^class LauncherActivity/m,
  ],
  [MANIFEST]: [
    /android:allowBackup="false"/,
    /tools:replace="android:allowBackup,android:dataExtractionRules"/,
    /WRITE_EXTERNAL_STORAGE" android:maxSdkVersion="28" tools:node="replace"/,
    // Without the permission, the first push in the background ends the app.
    /^(?!.*WAKE_LOCK" tools:node="remove")/s,
    /ReactNativeFirebaseMessagingService" tools:node="remove"/,
    // The icon must not start MainActivity, but pushes must.
    /"\.MainActivity"((?!<.activity>).)*category.INFO/s,
    /"\.LauncherActivity"((?!<.activity>).)*category.LAUNCHER/s,
    /^(?!.*category.LAUNCHER.*category.LAUNCHER)/s,
    ...BLOCKED.map((name) => new RegExp(`permission.${name}"[^>]*tools:node="remove"`)),
    ...SCHEMES.map((scheme) => new RegExp(`<queries>.*scheme="${scheme}".*</queries>`, 's')),
  ],
  'android/app/src/main/res/drawable/ic_notification.xml': [/pathData/],
  'android/app/src/main/res/values/styles.xml': [
    /"AppTheme" parent="Theme.AppCompat.Light/,
    /windowLightStatusBar">true/,
    /windowLightNavigationBar"[^>]*>true/,
    /enforceNavigationBarContrast"[^>]*>false/,
    /forceDarkAllowed"[^>]*>false/,
    /useBoundsForWidth"[^>]*>false/,
  ],
  'android/gradle.properties': [/^org\.gradle\.jvmargs=.*MaxMetaspaceSize=1536m/m],
  'android/build.gradle': [
    /^allprojects \{[^}]*resolutionStrategy\.force\('com\.razorpay:/m,
    /^(?!.*resolutionStrategy.*resolutionStrategy)/s,
  ],
  [APP_DELEGATE]: [/ModuleName = "DazodaZizaz"/, /class SceneDelegate/],
  [INFO_PLIST]: [
    /NSFaceIDUsageDescription/,
    /NSLocationWhenInUseUsageDescription/,
    /NSPhotoLibraryAddUsageDescription/,
    /NSPhotoLibraryUsageDescription/,
    /NSCameraUsageDescription/,
    /NSMicrophoneUsageDescription/,
    /UIBackgroundModes<.key>\s*<array>\s*<string>remote-notification/,
    ...SCHEMES.map(
      (scheme) => new RegExp(`LSApplicationQueriesSchemes((?!</array>).)*>${scheme}<`, 's'),
    ),
  ],
  'ios/Podfile.properties.json': [/"ios.useFrameworks": "static"/],
};

const WITH_SETTINGS = {
  [MANIFEST]: [
    /android:host="www.parvel.example"/,
    /android:host="parvel.app.link"/,
    /updates.ENABLED" android:value="true"/,
    /EXPO_UPDATE_URL" android:value="https:..updates.parvel.example/,
    /EXPO_UPDATES_CHECK_ON_LAUNCH" android:value="ERROR_RECOVERY_ONLY"/,
    /BranchKey" android:value="key_live_example"/,
  ],
  'android/app/build.gradle': [/google-services'.*firebase.crashlytics'/s],
  // The modules of Firebase end the app if it isn't configured before React Native starts.
  [APP_DELEGATE]: [/import FirebaseCore/, /FirebaseApp.configure\(\).*return super.application\(/s],
  [INFO_PLIST]: [/>com.googleusercontent.apps.1-a</, />key_live_example</],
  'ios/ParvelMoney/ParvelMoney.entitlements': [
    /aps-environment/,
    /applinks:www.parvel.example/,
    /applinks:parvel.app.link/,
  ],
  'ios/ParvelMoney/Supporting/Expo.plist': [
    /EXUpdatesEnabled<.key>\s*<true/,
    /EXUpdatesURL<.key>\s*<string>https:..updates.parvel.example/,
    /EXUpdatesCheckOnLaunch<.key>\s*<string>ERROR_RECOVERY_ONLY/,
  ],
};

const WITHOUT_SETTINGS = {
  // Apple signs apps with pushes for paying members only.
  'ios/ParvelMoney/ParvelMoney.entitlements': [/^(?!.*aps-environment)/s],
  'android/app/build.gradle': [/^(?!.*google-services)/s],
  [APP_DELEGATE]: [/^(?!.*Firebase)/s],
};

const SDKS = [
  '@react-native-google-signin/google-signin',
  '@ua/react-native-airship',
  'react-native-appsflyer',
  'react-native-branch',
  'react-native-cashfree-pg-sdk',
  'react-native-razorpay',
];

/** Runs prebuild in a temporary copy, since the native folders are not checked in. */
export async function checkNativeProjects(tempDir) {
  const copy = join(tempDir, 'project');
  const excluded = ['node_modules', 'dist', '.git', '.expo', 'android', 'ios', '.env.production'];
  const left = excluded.map((name) => resolve(name));
  cpSync('.', copy, { recursive: true, filter: (path) => !left.includes(resolve(path)) });
  symlinkSync(resolve('node_modules'), join(copy, 'node_modules'), 'junction');
  writeFileSync(join(copy, 'updates.pem'), 'Prebuild only copies the certificate.');
  writeFileSync(join(copy, 'google.json'), '{}');
  writeFileSync(join(copy, 'google.plist'), '<plist><dict/></plist>');

  const settingsFile = join(copy, '.env.production');
  writeFileSync(settingsFile, SETTINGS);
  const steps = [await checkPrebuild(copy, 'Native projects', WITH_SETTINGS)];
  rmSync(settingsFile);
  steps.push(await checkPrebuild(copy, 'Native projects without settings', WITHOUT_SETTINGS));
  writeFileSync(settingsFile, SETTINGS);
  const flags = ['--no-clean'];
  steps.push(await checkPrebuild(copy, 'Native projects made over those', WITH_SETTINGS, flags));
  return steps;
}

async function checkPrebuild(copy, name, expected, flags = []) {
  const args = ['prebuild', '--no-install', ...flags];
  const generated = await run('node_modules/expo/bin/cli', args, {}, copy);
  if (!generated.ok) return report(name, generated);

  const faults = [ALWAYS, expected].flatMap((files) =>
    Object.entries(files).flatMap(([file, patterns]) =>
      missingIn(file, readFileSync(join(copy, file), 'utf8'), patterns),
    ),
  );
  const hasSettings = expected === WITH_SETTINGS;
  const hints = generated.output.match(/No EXPO_PUBLIC_APPSFLYER_KEY: /g) ?? [];
  if (hints.length !== (hasSettings ? 1 : 0)) faults.push(`Prebuild said:\n${generated.output}`);
  faults.push(...(await findUnlinked(copy, hasSettings)));
  return report(name, { ok: faults.length === 0, output: faults.join('\n') });
}

const missingIn = (name, text, patterns) =>
  patterns.filter((pattern) => !pattern.test(text)).map((pattern) => `${name} lacks ${pattern}`);

/** Which native modules a build would lack, or contain without their settings. */
async function findUnlinked(copy, hasFirebase) {
  const list = async (...args) =>
    (await run('node_modules/expo/bin/autolinking', args, {}, copy)).output;
  const [ios, android, ...configs] = await Promise.all([
    list('resolve', '-p', 'apple'),
    list('resolve', '-p', 'android'),
    list('react-native-config', '--json', '-p', 'ios'),
    list('react-native-config', '--json', '-p', 'android'),
  ]);
  const firebase = hasFirebase
    ? /"@react-native-firebase.messaging"/
    : /^(?!.*react-native-firebase)/s;
  return [
    ...missingIn('ios', ios, [/class: .*WebDataModule/, /BranchAppDelegate/]),
    ...missingIn('android', android, [
      /com.parvelmoney.webdata/,
      /com.parvelmoney.smsretriever/,
      /com.parvelmoney.clipboardcleaner/,
      /com.parvelmoney.singlerequests/,
    ]),
    ...configs.flatMap((config) =>
      missingIn('The linked packages', config, [
        ...SDKS.map((name) => new RegExp(`"${name}"`)),
        firebase,
      ]),
    ),
  ];
}

import { cpSync, readFileSync, symlinkSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { report, run } from '../run.mjs';

const PRODUCTION_ENV = `
EXPO_PUBLIC_PROD_WEB=https://www.parvel.example/
UPDATES_URL=https://updates.parvel.example/
UPDATES_CERTIFICATE=updates.pem
GOOGLE_SERVICES_JSON=google.json
GOOGLE_SERVICE_INFO_PLIST=google.plist
`;

const SCHEMES = ['whatsapp', 'tel', 'mailto', 'upi', 'gpay', 'phonepe', 'paytmmp', 'bhim', 'tez'];
const BLOCKED = ['SYSTEM_ALERT_WINDOW', 'READ_EXTERNAL_STORAGE', 'CAMERA', 'RECORD_AUDIO'];

/** What each generated file must contain. */
const EXPECTED = {
  'android/app/src/main/java/com/parvelmoney/app/MainActivity.kt': [
    /getMainComponentName.*"DazodaZizaz"/,
  ],
  'android/app/src/main/AndroidManifest.xml': [
    /android:host="www.parvel.example"/,
    /updates.ENABLED" android:value="true"/,
    /EXPO_UPDATE_URL" android:value="https:..updates.parvel.example/,
    /EXPO_UPDATES_CHECK_ON_LAUNCH" android:value="NEVER"/,
    /android:allowBackup="false"/,
    /WRITE_EXTERNAL_STORAGE" android:maxSdkVersion="28" tools:node="replace"/,
    ...BLOCKED.map((name) => new RegExp(`permission.${name}"[^>]*tools:node="remove"`)),
    ...SCHEMES.map((scheme) => new RegExp(`<queries>.*scheme="${scheme}".*</queries>`, 's')),
  ],
  'android/app/src/main/res/values/styles.xml': [
    /"AppTheme" parent="Theme.AppCompat.Light/,
    /windowLightStatusBar">true/,
    /windowLightNavigationBar"[^>]*>true/,
    /enforceNavigationBarContrast"[^>]*>false/,
  ],
  'ios/ParvelMoney/AppDelegate.swift': [
    /ModuleName = "DazodaZizaz"/,
    /class SceneDelegate/,
    /FirebaseApp.configure\(\)/,
  ],
  'ios/ParvelMoney/ParvelMoney.entitlements': [/applinks:www.parvel.example/],
  'ios/ParvelMoney/Supporting/Expo.plist': [
    /EXUpdatesEnabled<.key>\s*<true/,
    /EXUpdatesURL<.key>\s*<string>https:..updates.parvel.example/,
    /EXUpdatesCheckOnLaunch<.key>\s*<string>NEVER/,
  ],
  'ios/ParvelMoney/Info.plist': [
    /NSFaceIDUsageDescription/,
    /NSPhotoLibraryAddUsageDescription/,
    /NSPhotoLibraryUsageDescription/,
    /NSCameraUsageDescription/,
    /NSMicrophoneUsageDescription/,
    ...SCHEMES.map(
      (scheme) => new RegExp(`LSApplicationQueriesSchemes((?!</array>).)*>${scheme}<`, 's'),
    ),
  ],
};

function check(name, text, patterns) {
  const missing = patterns.filter((pattern) => !pattern.test(text));
  return report(name, { ok: missing.length === 0, output: `Missing:\n${missing.join('\n')}` });
}

/** Runs prebuild in a temporary copy, since the native folders are not checked in. */
export async function checkNativeProjects(tempDir) {
  const copy = join(tempDir, 'project');
  const excluded = ['node_modules', 'dist', '.git', '.expo', 'android', 'ios'].map((name) =>
    resolve(name),
  );
  cpSync('.', copy, { recursive: true, filter: (path) => !excluded.includes(resolve(path)) });
  symlinkSync(resolve('node_modules'), join(copy, 'node_modules'));
  writeFileSync(join(copy, '.env.production'), PRODUCTION_ENV);
  writeFileSync(join(copy, 'updates.pem'), 'Prebuild only copies the certificate.');
  writeFileSync(join(copy, 'google.json'), '{}');
  writeFileSync(join(copy, 'google.plist'), '<plist><dict/></plist>');
  const generated = await run('npx', ['expo', 'prebuild', '--no-install'], {}, copy);
  if (!generated.ok) return [report('Native shells', generated)];

  const link = (platform) =>
    run('npx', ['expo-modules-autolinking', 'resolve', '-p', platform], {}, copy);
  const linked = `${(await link('apple')).output}\n${(await link('android')).output}`;
  return [
    ...Object.entries(EXPECTED).map(([file, patterns]) =>
      check(file, readFileSync(join(copy, file), 'utf8'), patterns),
    ),
    check('Our own native module', linked, [/class: .*WebDataModule/, /com.parvelmoney.webdata/]),
  ];
}

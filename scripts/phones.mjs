// npm run phones: bundles for Android and iOS, opens every route of the Android app, and checks the
// native projects that prebuild generates.
import {
  cpSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  statSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { checkOnPhone } from './phone/check.mjs';
import { finish, report, run } from './run.mjs';

const PRODUCTION_ENV = `
EXPO_PUBLIC_PROD_WEB=https://www.parvel.example/
UPDATES_URL=https://updates.parvel.example/
UPDATES_CERTIFICATE=updates.pem
GOOGLE_SERVICES_JSON=google.json
GOOGLE_SERVICE_INFO_PLIST=google.plist
`;

const SCHEMES = ['whatsapp', 'tel', 'mailto', 'upi', 'gpay', 'phonepe', 'paytmmp', 'bhim', 'tez'];
const BLOCKED = ['SYSTEM_ALERT_WINDOW', 'READ_EXTERNAL_STORAGE', 'CAMERA', 'RECORD_AUDIO'];

/** Pictures and fonts that the JavaScript imports; over-the-air updates carry them too. */
const MAX_ASSET_BYTES = 400_000;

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

const tempDir = mkdtempSync(join(tmpdir(), 'parvel-phones-'));

/** Only the bundle for iOS is compiled to bytecode, since the other one has to run in Node. */
const BUNDLE_FLAGS = { android: ['--no-bytecode', '--no-minify'], ios: [] };

async function checkBundle(platform) {
  const folder = join(tempDir, `bundle-${platform}`);
  const flags = ['-p', platform, '--output-dir', folder, ...BUNDLE_FLAGS[platform]];
  const exported = await run('npx', ['expo', 'export', ...flags], { EXPO_NO_DOTENV: '1' });
  const steps = [report(`Bundle for ${platform}`, exported)];
  if (!exported.ok) return steps;

  const { fileMetadata } = JSON.parse(readFileSync(join(folder, 'metadata.json'), 'utf8'));
  const { bundle, assets } = fileMetadata[platform];
  steps.push(checkAssets(platform, folder, assets));
  if (platform === 'android') {
    const outcome = await checkOnPhone(join(folder, bundle));
    steps.push(report('Every route on a simulated Android phone', outcome));
  }
  return steps;
}

function checkAssets(platform, folder, assets) {
  const paths = new Set(assets.map(({ path }) => path));
  const bytes = [...paths].reduce((sum, path) => sum + statSync(join(folder, path)).size, 0);
  return report(`Assets for ${platform} (${Math.round(bytes / 1000)} kB)`, {
    ok: bytes < MAX_ASSET_BYTES,
    output: `The limit is ${MAX_ASSET_BYTES / 1000} kB. \`npx expo export -p ${platform}\` lists the files.`,
  });
}

function check(name, text, patterns) {
  const missing = patterns.filter((pattern) => !pattern.test(text));
  return report(name, { ok: missing.length === 0, output: `Missing:\n${missing.join('\n')}` });
}

/** Runs prebuild in a temporary copy, since the native folders are not checked in. */
async function checkNativeProjects() {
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

const steps = (await Promise.all([checkBundle('android'), checkBundle('ios')])).flat();
steps.push(...(await checkNativeProjects()));
rmSync(tempDir, { recursive: true });
finish(steps);

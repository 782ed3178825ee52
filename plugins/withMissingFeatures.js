const { existsSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

/** What a build for real servers lacks without these settings. */
const FEATURES = [
  [['EXPO_PUBLIC_API_ENDPOINT'], 'the app will use the local sandbox'],
  [['EXPO_PUBLIC_ASSET_HOST'], 'no icons'],
  [
    ['GOOGLE_SERVICES_JSON', 'GOOGLE_SERVICE_INFO_PLIST'],
    'no pushes on Android, and no crash reports, analytics or remote settings on either platform',
  ],
  [['EXPO_PUBLIC_AIRSHIP_KEY', 'EXPO_PUBLIC_AIRSHIP_SECRET'], 'no pushes from Airship'],
  [['BRANCH_KEY'], "referral links won't be recognised"],
  [['EXPO_PUBLIC_LINK_DOMAINS'], 'referral links will open in the browser'],
  [['EXPO_PUBLIC_APPSFLYER_KEY'], "AppsFlyer won't know where users come from"],
  [['EXPO_PUBLIC_APPSFLYER_STORE_ID'], "AppsFlyer won't start on iPhones"],
  [['EXPO_PUBLIC_GOOGLE_USER_INFO'], '"Continue with Google" will fail'],
  [['EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID'], '"Continue with Google" will fail on iPhones'],
  [['EXPO_PUBLIC_CASHFREE_SDK_HOST'], "SIPs in gold and silver can't be set up"],
  [['EXPO_PUBLIC_SMS_APP_HASH'], "one-time codes won't fill themselves in on Android"],
  [['UPDATES_URL'], 'no over-the-air updates'],
];

const KEEPS_OLD =
  'If .env.production has changed, leave out --no-clean: it keeps parts of what the old settings made.';

/** The bot check before a sign-in runs on the website of the environment that the app starts on. */
function signInSettings(env) {
  const names = ['PROD', 'UAT', 'INDIA'];
  const isStart = (name) => env[`EXPO_PUBLIC_${name}_MAIN`] === env.EXPO_PUBLIC_API_ENDPOINT;
  const prefix = `EXPO_PUBLIC_${names.find(isStart) ?? 'UAT'}`;
  return [[`${prefix}_WEB`, `${prefix}_RECAPTCHA_KEY`], 'nobody can sign in'];
}

/** Says at prebuild what the build will lack, once for both platforms. */
module.exports = function withMissingFeatures(config, env) {
  let hasRun = false;
  const tell = (project) => {
    if (hasRun) return project;
    hasRun = true;
    if (process.argv.includes('--no-clean')) console.warn(KEEPS_OLD);
    const settingsFile = join(project.modRequest.projectRoot, '.env.production');
    const isForSandbox = !env.EXPO_PUBLIC_API_ENDPOINT && !existsSync(settingsFile);
    const features = [signInSettings(env), ...FEATURES];
    const lines = features.flatMap(([names, loss]) => {
      const missing = names.filter((name) => !env[name]);
      return missing.length > 0 ? `  No ${missing.join(' or ')}: ${loss}` : [];
    });
    if (!isForSandbox && lines.length > 0) {
      console.warn(`.env.production is incomplete:\n${lines.join('\n')}`);
    }
    return project;
  };
  return withDangerousMod(withDangerousMod(config, ['android', tell]), ['ios', tell]);
};

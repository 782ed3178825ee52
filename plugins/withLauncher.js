const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');
const withMainActivityCode = require('./withMainActivityCode');

const { getMainActivityOrThrow, getMainApplicationOrThrow } = AndroidConfig.Manifest;

const LAUNCHER = `
class LauncherActivity : android.app.Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    // Some home screens put it above the open pages: they show again as soon as it is gone.
    if (isTaskRoot) startActivity(android.content.Intent(this, MainActivity::class.java))
    finish()
  }
}
`;

const BACK = `      // Android would end this activity, since the home screen hasn't started it.
      if (moveTaskToBack(false)) return
`;

const MAIN = 'android.intent.action.MAIN';
const mainFilter = (category) => ({
  action: [{ $: { 'android:name': MAIN } }],
  category: [{ $: { 'android:name': `android.intent.category.${category}` } }],
});

const isMain = ({ action }) => action[0].$['android:name'] === MAIN;

/** Home screens remember this name: with another one, an update would remove the icon from them. */
const NAME = '.LauncherActivity';
const ACTIVITY = {
  $: {
    'android:name': NAME,
    'android:exported': 'true',
    'android:screenOrientation': 'portrait',
    'android:theme': '@style/Theme.App.SplashScreen',
  },
  'intent-filter': [mainFilter('LAUNCHER')],
};

/**
 * Whenever MainActivity is started, Android closes what lies above it, such as the page of a payment whose
 * user has looked up a code in another app. The icon starts an activity of its own, so that it only brings the
 * app back. Pushes prefer an activity with the category INFO: they have to reach MainActivity.
 */
module.exports = function withLauncher(config) {
  const withCode = withMainActivityCode(config, [
    [/$/, LAUNCHER],
    [/(?<=fun invokeDefaultOnBackPressed\(\) \{\n)/, BACK],
  ]);
  return withAndroidManifest(withCode, (project) => {
    // Prebuild may run over an existing project.
    const main = getMainActivityOrThrow(project.modResults);
    const links = main['intent-filter'].filter((filter) => !isMain(filter));
    main['intent-filter'] = [mainFilter('INFO'), ...links];
    const application = getMainApplicationOrThrow(project.modResults);
    const others = application.activity.filter(({ $ }) => $['android:name'] !== NAME);
    application.activity = [...others, ACTIVITY];
    return project;
  });
};

const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

/** By name: the value, and the Android version that introduced the setting if it isn't in all. */
const SETTINGS = {
  // Otherwise some makers' dark modes invert the colours of light apps.
  'android:forceDarkAllowed': ['false', '29'],
  'android:windowLightStatusBar': ['true'],
  'android:windowLightNavigationBar': ['true', '27'],
  // Else React Native colours the navigation bar by the system's mode.
  'android:enforceNavigationBarContrast': ['false', '29'],
  // Else Android breaks lines elsewhere than React Native has measured, and labels lose their last word.
  'android:useBoundsForWidth': ['false', '35'],
};

/**
 * The app is always light, but Android's default theme follows the system: in dark mode, text fields
 * would show white text on white, and the system's buttons would be pale.
 */
module.exports = function withLightTheme(config) {
  return withAndroidStyles(config, (project) => {
    const { style } = project.modResults.resources;
    style.find(({ $ }) => $.name === 'AppTheme').$.parent = 'Theme.AppCompat.Light.NoActionBar';
    for (const [name, [value, targetApi]] of Object.entries(SETTINGS)) {
      const item = { add: true, parent: { name: 'AppTheme' }, name, value, targetApi };
      project.modResults = AndroidConfig.Styles.assignStylesValue(project.modResults, item);
    }
    return project;
  });
};

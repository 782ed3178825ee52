const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

/**
 * The app is always light, but Android's default theme follows the system: in dark mode, text fields
 * would show white text on white.
 */
module.exports = function withLightTheme(config) {
  return withAndroidStyles(config, (project) => {
    const { style } = project.modResults.resources;
    style.find(({ $ }) => $.name === 'AppTheme').$.parent = 'Theme.AppCompat.Light.NoActionBar';
    project.modResults = AndroidConfig.Styles.assignStylesValue(project.modResults, {
      add: true,
      parent: { name: 'AppTheme' },
      name: 'android:windowLightStatusBar',
      value: 'true',
    });
    return project;
  });
};

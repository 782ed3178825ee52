const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** AppsFlyer's SDK allows backups. Without this, the build ends with "Manifest merger failed". */
module.exports = function withoutBackup(config) {
  return withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults;
    manifest.$['xmlns:tools'] = 'http://schemas.android.com/tools';
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    application.$['tools:replace'] = 'android:allowBackup';
    return project;
  });
};

const { withAndroidManifest } = require('expo/config-plugins');

const NAME = 'android.permission.WRITE_EXTERNAL_STORAGE';

/** Up to Android 9, web pages can only save files if the app may ask for this permission. */
module.exports = function withDownloads(config) {
  return withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults;
    // Libraries declare it for later versions too.
    const permission = {
      'android:name': NAME,
      'android:maxSdkVersion': '28',
      'tools:node': 'replace',
    };
    const others = manifest['uses-permission'].filter(({ $ }) => $['android:name'] !== NAME);
    manifest['uses-permission'] = [...others, { $: permission }];
    return project;
  });
};

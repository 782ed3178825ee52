const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const SERVICE = 'io.invertase.firebase.messaging.ReactNativeFirebaseMessagingService';

/**
 * Android hands each push to one service only, and would choose that of React Native Firebase. Airship
 * then got none. Firebase's own messages reach the app through a receiver, without the service.
 */
module.exports = function withAirshipPush(config) {
  return withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    // Prebuild may run over an existing project.
    const others = (application.service ?? []).filter(({ $ }) => $['android:name'] !== SERVICE);
    application.service = [...others, { $: { 'android:name': SERVICE, 'tools:node': 'remove' } }];
    return project;
  });
};

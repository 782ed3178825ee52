const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const { addMetaDataItemToMainApplication, getMainApplicationOrThrow } = AndroidConfig.Manifest;

const SERVICE = 'io.invertase.firebase.messaging.ReactNativeFirebaseMessagingService';
const EARLY_TASKS = 'com.urbanairship.reactnative.ALLOW_HEADLESS_JS_TASK_BEFORE_MODULE';

/**
 * Android hands each push to one service only, and would choose that of React Native Firebase. Airship
 * then got none. Firebase's own messages reach the app through a receiver, without the service.
 */
module.exports = function withAirshipPush(config) {
  return withAndroidManifest(config, (project) => {
    const application = getMainApplicationOrThrow(project.modResults);
    // Prebuild may run over an existing project.
    const others = (application.service ?? []).filter(({ $ }) => $['android:name'] !== SERVICE);
    application.service = [...others, { $: { 'android:name': SERVICE, 'tools:node': 'remove' } }];
    // Otherwise Airship, too, would start the app's code for each push: the receiver does it.
    addMetaDataItemToMainApplication(application, EARLY_TASKS, 'false');
    return project;
  });
};

const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');
const withAndroidFile = require('./withAndroidFile');

const ICON = 'ic_notification';
const FIREBASE_ICON = 'com.google.firebase.messaging.default_notification_icon';

/** Android shows only the shape of a notification's icon. */
function iconOf(svg) {
  const [, size] = /viewBox="0 0 (\d+) \1"/.exec(svg);
  const shapes = [...svg.matchAll(/ d="([^"]+)"/g)].map(
    ([, path]) => `  <path android:fillColor="#FFFFFF" android:pathData="${path}" />`,
  );
  return `<vector xmlns:android="http://schemas.android.com/apk/res/android"
    android:width="24dp" android:height="24dp" android:viewportWidth="${size}" android:viewportHeight="${size}">
${shapes.join('\n')}
</vector>
`;
}

/** Adds the icon that `AirshipService` names, drawn from a square SVG file, and tells Firebase of it. */
module.exports = function withNotificationIcon(config, { svg }) {
  const withManifest = withAndroidManifest(config, (project) => {
    const { addMetaDataItemToMainApplication, getMainApplicationOrThrow } = AndroidConfig.Manifest;
    const application = getMainApplicationOrThrow(project.modResults);
    addMetaDataItemToMainApplication(application, FIREBASE_ICON, `@drawable/${ICON}`, 'resource');
    return project;
  });
  const icon = iconOf(readFileSync(join(__dirname, '..', svg), 'utf8'));
  return withAndroidFile(withManifest, `res/drawable/${ICON}.xml`, icon);
};

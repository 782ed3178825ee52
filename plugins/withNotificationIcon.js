const { mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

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
  return withDangerousMod(withManifest, [
    'android',
    (project) => {
      const { platformProjectRoot, projectRoot } = project.modRequest;
      const folder = join(platformProjectRoot, 'app/src/main/res/drawable');
      mkdirSync(folder, { recursive: true });
      const icon = iconOf(readFileSync(join(projectRoot, svg), 'utf8'));
      writeFileSync(join(folder, `${ICON}.xml`), icon);
      return project;
    },
  ]);
};

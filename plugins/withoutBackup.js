const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');
const withAndroidFile = require('./withAndroidFile');

const DOMAINS = ['root', 'file', 'database', 'sharedpref', 'external'];
const excluded = DOMAINS.map((domain) => `<exclude domain="${domain}" path="." />`).join('');
const RULES = `<data-extraction-rules>
  <cloud-backup>${excluded}</cloud-backup>
  <device-transfer>${excluded}</device-transfer>
</data-extraction-rules>
`;

/**
 * Since Android 12, `allowBackup` doesn't keep a new phone from copying the app's data: it would get
 * the old phone's push channel, and sealed data without their key. AppsFlyer's SDK sets both attributes
 * otherwise, which ends the build with "Manifest merger failed" unless they replace its own.
 */
module.exports = function withoutBackup(config) {
  const withRules = withAndroidFile(config, 'res/xml/no_backup.xml', RULES);
  return withAndroidManifest(withRules, (project) => {
    const { manifest } = project.modResults;
    manifest.$['xmlns:tools'] = 'http://schemas.android.com/tools';
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    application.$['android:dataExtractionRules'] = '@xml/no_backup';
    application.$['tools:replace'] = 'android:allowBackup,android:dataExtractionRules';
    return project;
  });
};

const { existsSync } = require('node:fs');
const { join } = require('node:path');
const { dependencies } = require('./package.json');

// Prebuild copies these files from the paths in .env.production. Firebase doesn't build without them.
const files = {
  android: 'android/app/google-services.json',
  ios: 'ios/ParvelMoney/GoogleService-Info.plist',
};
const missing = Object.keys(files).filter(
  (platform) => !existsSync(join(__dirname, files[platform])),
);
const left = { platforms: Object.fromEntries(missing.map((platform) => [platform, null])) };
const packages = Object.keys(dependencies).filter((name) =>
  name.startsWith('@react-native-firebase/'),
);

module.exports = { dependencies: Object.fromEntries(packages.map((name) => [name, left])) };

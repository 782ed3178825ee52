const { existsSync, readdirSync } = require('node:fs');
const { join } = require('node:path');
const { dependencies } = require('./package.json');

const IOS = join(__dirname, 'ios');

// Prebuild copies these files from the paths in .env.production. Firebase doesn't build without them.
const hasFile = {
  android: existsSync(join(__dirname, 'android/app/google-services.json')),
  ios:
    existsSync(IOS) &&
    readdirSync(IOS).some((folder) => existsSync(join(IOS, folder, 'GoogleService-Info.plist'))),
};
const excluded = Object.keys(hasFile).filter((platform) => !hasFile[platform]);
const platforms = Object.fromEntries(excluded.map((platform) => [platform, null]));
const packages = Object.keys(dependencies).filter((name) =>
  name.startsWith('@react-native-firebase/'),
);

module.exports = {
  dependencies: Object.fromEntries(packages.map((name) => [name, { platforms }])),
};

import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Parvel Money',
  slug: 'parvel-money',
  version: '2.5.0',
  scheme: ['dazodazizaz', 'kivoeasy'],
  platforms: ['android', 'ios', 'web'],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  web: { bundler: 'metro', output: 'single' },
  android: { package: 'com.parvelmoney.app' },
  ios: { bundleIdentifier: 'com.parvelmoney.app' },
  experiments: { reactCompiler: true },
};

export default config;

import type { ExpoConfig } from 'expo/config';

// Updates over the air replace the app's code: only packages signed with our key are taken.
const { UPDATES_URL, UPDATES_CERTIFICATE } = process.env;
if (UPDATES_URL && !UPDATES_CERTIFICATE) {
  throw new Error('UPDATES_CERTIFICATE must name the certificate that updates are signed with.');
}
const updates: ExpoConfig['updates'] = UPDATES_URL
  ? {
      url: UPDATES_URL,
      codeSigningCertificate: UPDATES_CERTIFICATE,
      codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
    }
  : { enabled: false };

/** Android finds a face by this family name, iOS by the same name inside the file. */
const face = (typeface: string, folder: string, weight: number, style: string) => ({
  fontFamily: `${typeface}-${style}`,
  path: `@expo-google-fonts/${folder}/${weight}${style}/${typeface}_${weight}${style}.ttf`,
  weight,
});
const faces = [
  face('RedditSans', 'reddit-sans', 200, 'ExtraLight'),
  face('RedditSans', 'reddit-sans', 300, 'Light'),
  face('RedditSans', 'reddit-sans', 400, 'Regular'),
  face('RedditSans', 'reddit-sans', 500, 'Medium'),
  face('RedditSans', 'reddit-sans', 600, 'SemiBold'),
  face('RedditSans', 'reddit-sans', 700, 'Bold'),
  face('RedditSans', 'reddit-sans', 800, 'ExtraBold'),
  face('RedditSans', 'reddit-sans', 900, 'Black'),
  face('Roboto', 'roboto', 400, 'Regular'),
  face('Roboto', 'roboto', 600, 'SemiBold'),
];
const fonts = {
  android: {
    fonts: faces.map(({ fontFamily, path, weight }) => ({
      fontFamily,
      fontDefinitions: [{ path, weight }],
    })),
  },
  ios: { fonts: faces.map(({ path }) => path) },
};

const config: ExpoConfig = {
  name: 'Parvel Money',
  slug: 'parvel-money',
  version: '2.5.0',
  scheme: ['dazodazizaz', 'kivoeasy'],
  platforms: ['android', 'ios', 'web'],
  orientation: 'portrait',
  web: { bundler: 'metro', output: 'single' },
  icon: './src/assets/images/icon.png',
  android: {
    package: 'com.parvelmoney.app',
    adaptiveIcon: {
      foregroundImage: './src/assets/images/android-icon-foreground.png',
      monochromeImage: './src/assets/images/android-icon-monochrome.png',
      backgroundColor: '#283A97',
    },
  },
  ios: { bundleIdentifier: 'com.parvelmoney.app' },
  runtimeVersion: { policy: 'appVersion' },
  updates,
  plugins: [
    ['./plugins/withRegisteredName.js', { name: 'DazodaZizaz' }],
    ['expo-font', fonts],
    [
      'expo-splash-screen',
      { image: './src/assets/images/splash-icon.png', imageWidth: 160, backgroundColor: '#FFFFFF' },
    ],
  ],
  experiments: { reactCompiler: true },
};

export default config;

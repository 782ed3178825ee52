const readConfig = () => jest.isolateModules(() => void require('./app.config'));

test.each([
  [
    'EXPO_PUBLIC_LINK_DOMAINS',
    'https://parvel.app.link/,parvel.test-app.link',
    /LINK_DOMAINS must/,
  ],
  ['EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID', 'com.googleusercontent.apps.1-a', /CLIENT_ID must/],
  ['UPDATES_URL', 'https://updates.parvel.example/', /UPDATES_CERTIFICATE must/],
])('refuses settings that would spoil the build in silence: %s', (name, value, message) => {
  jest.replaceProperty(process, 'env', { ...process.env, UPDATES_CERTIFICATE: '', [name]: value });
  expect(readConfig).toThrow(message);
  jest.restoreAllMocks();
  expect(readConfig).not.toThrow();
});

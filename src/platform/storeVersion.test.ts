import { checkStoreVersion } from './storeVersion';

jest.mock('expo-application', () => ({
  applicationId: 'com.parvelmoney.app',
  nativeApplicationVersion: '2.9.0',
}));
afterEach(() => jest.restoreAllMocks());

test.each([
  ['2.10.0', true],
  ['2.9.0', false],
  ['2.9.1', true],
  ['2.8.7', false],
  ['3', true],
])('store version %s against installed 2.9.0 needs an update: %s', async (version, isNeeded) => {
  const results = [{ version, trackViewUrl: 'https://apps.apple.com/app/id1' }];
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({ results }));
  const storeUrl = 'https://apps.apple.com/app/id1';
  expect(await checkStoreVersion()).toEqual({ isNeeded, storeUrl });
});

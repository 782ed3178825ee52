import { updateSource } from './updateSource';

const mockNative = { check: {}, fetch: {} };
jest.mock('expo-updates/build/ExpoUpdates', () => ({
  shouldDeferToNativeForAPIMethodAvailabilityInDevelopment: true,
  addListener: () => {},
  checkForUpdateAsync: async () => mockNative.check,
  fetchUpdateAsync: async () => mockNative.fetch,
}));

test('a download that fetched nothing fails', async () => {
  mockNative.fetch = { isNew: false, isRollBackToEmbedded: false };
  await expect(updateSource.download(() => {})).rejects.toThrow('No update was downloaded.');
});

test('a rollback is offered and installed like an update', async () => {
  mockNative.check = { isAvailable: false, isRollBackToEmbedded: true };
  mockNative.fetch = { isNew: false, isRollBackToEmbedded: true };
  expect(await updateSource.check()).toEqual({ isMandatory: false });
  await expect(updateSource.download(() => {})).resolves.toBeUndefined();
});

import { launchImageLibraryAsync } from 'expo-image-picker';
import { pickPhoto } from './pickFile';

jest.mock('expo-image-picker', () => ({
  ...jest.requireActual('expo-image-picker'),
  launchImageLibraryAsync: jest.fn(),
}));

test('a photo that Android has converted is uploaded as what it is now', async () => {
  const size = { width: 1, height: 1 };
  const asset = { uri: 'file:///cache/1.jpeg', fileName: 'IMG_1.HEIC', mimeType: 'image/heic' };
  jest
    .mocked(launchImageLibraryAsync)
    .mockResolvedValueOnce({ canceled: false, assets: [{ ...asset, ...size }] });
  expect(await pickPhoto()).toMatchObject({ name: 'IMG_1.jpeg', type: 'image/jpeg' });
});

import { File } from 'expo-file-system';
import { copyToCache, readFile, releaseFile } from './localFile';

const uri = 'content://com.cloud.storage/document/acc%3D1%3Bdoc%3Dencoded%2Fa';
const original = { uri, name: 'PAN card.pdf', type: 'application/pdf' };
const content = new TextEncoder().encode('%PDF-1.4');

beforeEach(() => {
  const document = new File(uri);
  document.create({ intermediates: true, overwrite: true });
  document.write(content);
});

test.each([
  ['has a size', undefined],
  // Expo's `copy` asks the pipe for its size, gets 0, and leaves an empty file.
  ['comes through a pipe', async (copy: File) => copy.create()],
])("a cloud's document that %s is copied, and only the copy is deleted", async (_, fake) => {
  if (fake) jest.spyOn(File.prototype, 'copy').mockImplementationOnce((to) => fake(to as File));
  const copy = await copyToCache(original);
  expect(copy).toEqual({ ...original, uri: expect.stringMatching(/^file:/), size: 8 });
  expect(await readFile(copy)).toEqual(content);
  releaseFile(copy);
  expect([copy.uri, uri].map((path) => new File(path).exists)).toEqual([false, true]);
});

test('a document that its provider fails to send leaves nothing behind', async () => {
  const copies: File[] = [];
  jest.spyOn(File.prototype, 'copy').mockImplementationOnce(async (to) => {
    copies.push(to as File);
    (to as File).create();
    throw new Error('java.io.FileNotFoundException: No network');
  });
  await expect(copyToCache(original)).rejects.toThrow('No network');
  expect(copies.map(({ exists }) => exists)).toEqual([false]);
});

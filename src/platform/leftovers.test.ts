import { File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import { deleteLeftovers } from './leftovers';

const create = (path: string) => {
  const file = new File(Paths.cache, path);
  file.create({ intermediates: true, overwrite: true });
  return file;
};

test.each([
  ['android', ['DocumentPicker/pan.pdf', 'ImagePicker/pan.jpg', 'preview-r1.pdf']],
  [
    'ios',
    [
      '../../tmp/com.parvelmoney.app-Inbox/pan.pdf',
      '../../tmp/WKWebFileUpload-a1b2c3/pan.jpg',
      'ImagePicker/pan.jpg',
      'Downloads/statement.xlsx',
      'preview-r1.pdf',
    ],
  ],
] as const)('%s keeps no copies of documents, and everything else', (os, documents) => {
  jest.replaceProperty(Platform, 'OS', os);
  const copies = documents.map(create);
  const picture = create('image_manager_disk_cache/logo.0');
  deleteLeftovers();
  expect(copies.filter(({ exists }) => exists)).toEqual([]);
  expect(picture.exists).toBe(true);
});

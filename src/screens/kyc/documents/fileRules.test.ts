import { checkFile, MAX_FILE_SIZE } from './fileRules';

jest.mock('@/platform/localFile', () => require('@/platform/localFile.web'));

const PDF = 'application/pdf';
const JPEG = '\xff\xd8\xff\xe0';

test.each([
  ['a file at the limit', 'image/jpeg', JPEG, MAX_FILE_SIZE, undefined],
  ['a larger one of any type', 'image/heic', JPEG, MAX_FILE_SIZE + 1, 'FILE_SIZE_EXCEEDED'],
  [
    'a large one of unknown size',
    PDF,
    'x'.repeat(MAX_FILE_SIZE + 1),
    undefined,
    'FILE_SIZE_EXCEEDED',
  ],
  ['an unlisted type', 'image/jpg', JPEG, 4, 'INVALID_FILE_TYPE'],
  ["a camera's own format", 'image/heic', 'ftypheic', 8, 'HEIC_PHOTO'],
  ['a PNG named as a JPEG', 'image/jpeg', '\x89PNG', 4, undefined],
  ['text named as a picture', 'image/png', 'hello', 5, 'INVALID_FILE_TYPE'],
  ['a PDF with a late header', PDF, '\n\n%PDF-1.7 /Encoding', 20, undefined],
  ['an encrypted PDF', PDF, '%PDF-1.7 /E //Encrypt', 21, 'PASSWORD_PROTECTED_PDF'],
  ['an empty PDF', PDF, '', 0, 'PDF_READ_ERROR'],
  ['an unreadable PDF', PDF, undefined, 9, 'PDF_READ_ERROR'],
])('%s', async (_, type, content, size, expected) => {
  const file = content === undefined ? undefined : new Blob([Buffer.from(content, 'latin1')]);
  expect(await checkFile({ uri: '', type, size, file })).toBe(expected);
});

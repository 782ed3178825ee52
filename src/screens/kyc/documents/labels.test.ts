import { formatFileSize, kindOf, rowName, sizeText, slotName } from './labels';

test.each([
  ['pan', 'scan.PNG', '', 'Document.png', 'Document.png'],
  ['POI', 'scan.heic', 'ABCPD1234E', 'PAN-Card.jpeg', 'PAN-Card.pdf'],
  ['address_1', 'scan.JPG', 'ABCPD1234E', 'Address-Back.jpg', 'Address-Back.jpeg'],
  ['kyc', 'a.png.pdf', 'ABCPD1234E', 'Kyc.pdf', 'Kyc.pdf'],
  ['bank', undefined, 'ABCPD1234E', 'Document', 'Document'],
])('names of %s %s', (type, fileName, pan, inSlot, inRow) => {
  expect(slotName({ id: 1, type, fileName }, pan, kindOf(fileName))).toBe(inSlot);
  expect(rowName({ type, data: fileName, pan })).toBe(inRow);
});

test('the content decides the kind only without a known extension', () => {
  expect(kindOf('scan.pdf', 'data:image/png;base64,')).toBe('pdf');
  expect(kindOf('scan', 'data:application/pdf;base64,')).toBe('pdf');
  expect(kindOf('scan', 'data:image/png;base64,pdf')).toBe('image');
});

test.each([
  [511, '0 KB'],
  [512, '1 KB'],
  [1024 * 1024 - 1, '1024 KB'],
  [1024 * 1024, '1.0 MB'],
  [1.25 * 1024 * 1024, '1.3 MB'],
])('%d bytes are %s', (bytes, text) => expect(formatFileSize(bytes)).toBe(text));

test.each([
  ['a.pdf', `data:application/pdf;base64,${'A'.repeat(4096)}`, '3 KB'],
  ['aadhaar (1.5MB).pdf', undefined, '1.5 MB'],
  ['a.pdf', undefined, 'Document uploaded'],
])('size text of %s', (fileName, dataUri, text) => {
  expect(sizeText({ id: 1, type: 'pan', fileName }, dataUri)).toBe(text);
});

import * as DocumentPicker from 'expo-document-picker';

/**
 * Makes the next picker return this file. The test must mock "expo-document-picker", and replace
 * `platform/fileTransfer` and `platform/localFile` with their browser versions.
 */
export function pickNext(name = 'scan.pdf', content = '%PDF-1.4', mimeType = 'application/pdf') {
  const file = new File([content], name);
  jest.mocked(DocumentPicker.getDocumentAsync).mockResolvedValueOnce({
    canceled: false,
    assets: [{ uri: `blob:${name}`, name, mimeType, size: file.size, file, lastModified: 0 }],
  });
}

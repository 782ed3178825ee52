import { File } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { showToast } from '../toast';
import { shareDownload } from './shareDownload';

jest.mock('../toast');
jest.mock('@/utils/logError');
jest.mock('expo-sharing', () => ({ shareAsync: jest.fn(async () => {}) }));
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'file:///cache' },
  Directory: class {
    create() {}
  },
  File: { downloadFileAsync: jest.fn() },
}));

const URL = 'https://partner.example/statement?id=1';
beforeEach(() => jest.clearAllMocks());

test('a download is offered to the user, and leaves no copy', async () => {
  const file = { uri: 'file:///cache/Downloads/statement.xlsx', delete: jest.fn() };
  jest.mocked(File.downloadFileAsync).mockResolvedValue(file as never);
  await shareDownload(URL);
  expect(shareAsync).toHaveBeenCalledWith(file.uri);
  expect(file.delete).toHaveBeenCalled();
  expect(showToast).not.toHaveBeenCalled();
});

test('a failed download is reported', async () => {
  jest.mocked(File.downloadFileAsync).mockRejectedValue(new Error('response has status 403'));
  await shareDownload(URL);
  expect(shareAsync).not.toHaveBeenCalled();
  expect(showToast).toHaveBeenCalledWith('error', expect.stringContaining('download'));
});

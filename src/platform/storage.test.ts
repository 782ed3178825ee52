import AsyncStorage from '@react-native-async-storage/async-storage';
import { storage } from './storage';

afterEach(() => storage.clear());

test('a slow write does not finish after a later one', async () => {
  const write = jest.mocked(AsyncStorage.setItem).getMockImplementation();
  jest.mocked(AsyncStorage.setItem).mockImplementationOnce(async (key, value) => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    await write?.(key, value);
  });
  void storage.setItem('session', 'old');
  await storage.setItem('session', 'new');
  expect(await storage.getItem('session')).toBe('new');
});

test('a failed write rejects, and the next one works', async () => {
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('full'));
  await expect(storage.setItem('session', 'a')).rejects.toThrow('full');
  await storage.setItem('session', 'b');
  expect(await storage.getItem('session')).toBe('b');
});

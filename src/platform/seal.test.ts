import AsyncStorage from '@react-native-async-storage/async-storage';
import { storage } from './storage';

jest.unmock('./seal');

jest.mock('expo-secure-store', () => ({
  getItemAsync: async () => null,
  setItemAsync: async () => {},
}));

// The signatures of AesCryptoModule.kt, which are stricter than those of the Swift module.
jest.mock('expo-crypto/build/aes/ExpoCryptoAES', () => {
  class EncryptionKey {
    static generate = async () => new EncryptionKey();
    encoded = async () => 'a2V5';
  }
  class SealedData {
    ivSize = 12;
    tagSize = 16;
    content: Uint8Array;
    combinedSize: number;
    constructor(content: Uint8Array) {
      this.content = content;
      this.combinedSize = content.length;
    }
    static fromCombined(content: Uint8Array | string) {
      if (typeof content === 'string') throw new Error('Cannot convert String to ByteArray');
      if (content.length < 28) throw new Error('Invalid SealedData config');
      return new SealedData(content);
    }
    combined = async () => Buffer.from(this.content).toString('base64');
  }
  return {
    EncryptionKey,
    SealedData,
    encryptAsync: async (plain: Uint8Array) =>
      new SealedData(Buffer.concat([Buffer.alloc(12, 0xff), plain, Buffer.alloc(16)])),
    decryptAsync: async ({ content }: SealedData) => content.slice(12),
  };
});

test('Android reads back what it stored', async () => {
  await storage.setItem('session', '{"balance":"₹500"}');
  expect(await storage.getItem('session')).toBe('{"balance":"₹500"}');
});

test('a value that cannot be decrypted is logged and counts as missing', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  await AsyncStorage.setItem('session', 'AAAA');
  expect(await storage.getItem('session')).toBeNull();
  expect(log).toHaveBeenCalledWith(expect.stringContaining('session'), 'Invalid SealedData config');
});

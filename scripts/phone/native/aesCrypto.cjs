const { Buffer } = require('node:buffer');
const crypto = require('node:crypto');

const ALGORITHM = 'aes-256-gcm';
const IV_LENGTH = 12;
const TAG_LENGTH = 16;

class EncryptionKey {
  constructor(bytes) {
    this.bytes = bytes;
  }
  static generate = async () => new EncryptionKey(crypto.randomBytes(32));
  static import = async (text) => new EncryptionKey(Buffer.from(text, 'base64'));
  encoded = async () => this.bytes.toString('base64');
}

class SealedData {
  ivSize = IV_LENGTH;
  tagSize = TAG_LENGTH;
  constructor(bytes) {
    this.bytes = bytes;
    this.combinedSize = bytes.length;
  }
  /** Like Android's module, and unlike that of iOS, this takes no base64. */
  static fromCombined(bytes) {
    if (!(bytes instanceof Uint8Array)) throw new Error('Cannot convert to ByteArray');
    return new SealedData(bytes);
  }
  combined = async () => Buffer.from(this.bytes).toString('base64');
}

async function encryptAsync(plain, key) {
  const iv = crypto.randomBytes(IV_LENGTH);
  const cipher = crypto.createCipheriv(ALGORITHM, key.bytes, iv);
  const parts = [iv, cipher.update(plain), cipher.final(), cipher.getAuthTag()];
  return new SealedData(Buffer.concat(parts));
}

async function decryptAsync({ bytes }, key) {
  const decipher = crypto.createDecipheriv(ALGORITHM, key.bytes, bytes.subarray(0, IV_LENGTH));
  decipher.setAuthTag(bytes.subarray(-TAG_LENGTH));
  const plain = decipher.update(bytes.subarray(IV_LENGTH, -TAG_LENGTH));
  // Android returns its whole buffer, which is longer than the content.
  return Uint8Array.from(Buffer.concat([plain, decipher.final(), Buffer.alloc(TAG_LENGTH)]));
}

module.exports = { EncryptionKey, SealedData, encryptAsync, decryptAsync };

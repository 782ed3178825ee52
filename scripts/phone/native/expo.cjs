const aesCrypto = require('./aesCrypto.cjs');

/** Expo's modules that do more than nothing. */
module.exports = function expoModules({ disk, send }) {
  class NativeResponse extends expo.SharedObject {
    get status() {
      return this.received.status;
    }
    get _rawHeaders() {
      return this.received.headers;
    }
    startStreaming = async () => Uint8Array.from(this.received.body);
    text = async () => this.received.body.toString();
    arrayBuffer = async () => Uint8Array.from(this.received.body).buffer;
  }
  class NativeRequest {
    constructor(response) {
      this.response = response;
    }
    async start(url, { method, headers }, body) {
      this.response.received = await send(url, method, headers, body);
    }
    cancel() {}
  }
  class EmptyFolder extends expo.SharedObject {
    exists = true;
    validatePath() {}
    listAsRecords() {
      return [];
    }
  }
  return {
    ExpoApplication: { nativeApplicationVersion: '2.6.0', applicationId: 'com.parvelmoney.app' },
    ExpoCryptoAES: aesCrypto,
    FileSystem: { cacheDirectory: 'file:///cache/', FileSystemDirectory: EmptyFolder },
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key) => disk.get(`secure/${key}`) ?? null,
      setValueWithKeyAsync: async (value, key) => void disk.set(`secure/${key}`, value),
    },
    ExpoUpdates: { manifestString: '', initialContext: {}, localAssets: {} },
  };
};

const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const aesCrypto = require('./aesCrypto.cjs');
const createSecureStore = require('./secureStore.cjs');

const { version } = JSON.parse(readFileSync(join(__dirname, '../../../package.json'), 'utf8'));

const CANCELED = { canceled: true, assets: null };

/** Expo's modules that do more than nothing. */
module.exports = function expoModules({ disk, send, openedUrls, lockScreen, systemPage }) {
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
  class AnyFile extends expo.SharedObject {
    exists = true;
    constructor(uri) {
      super();
      this.uri = uri;
    }
    validatePath() {}
    create() {}
    write() {}
    delete() {}
  }
  class EmptyFolder extends AnyFile {
    listAsRecords() {
      return [];
    }
  }
  return {
    ExpoDocumentPicker: { getDocumentAsync: systemPage('Files', CANCELED) },
    ExponentImagePicker: { launchImageLibraryAsync: systemPage('Photos', CANCELED) },
    ExpoSharing: { shareAsync: systemPage('Share', null) },
    ExpoApplication: { nativeApplicationVersion: version, applicationId: 'com.parvelmoney.app' },
    ExpoCryptoAES: aesCrypto,
    FileSystem: {
      cacheDirectory: 'file:///cache/',
      FileSystemDirectory: EmptyFolder,
      FileSystemFile: AnyFile,
    },
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoLocalAuthentication: lockScreen.module,
    ExpoSecureStore: createSecureStore(disk).module,
    ExpoWebBrowser: {
      getCustomTabsSupportingBrowsersAsync: async () => ({ browserPackages: ['browser'] }),
      openBrowserAsync: async (url) => void openedUrls.push(url),
    },
    ExpoUpdates: { manifestString: '', initialContext: {}, localAssets: {} },
  };
};

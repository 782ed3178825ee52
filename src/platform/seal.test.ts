import { Platform } from 'react-native';
import createSecureStore from '../../scripts/phone/native/secureStore.cjs';

jest.unmock('./seal');

// Both answer as Android's modules do, which are stricter than those of iOS.
const mockSecureStore = createSecureStore(new Map());
jest.mock('expo-secure-store/build/ExpoSecureStore', () => ({
  __esModule: true,
  default: mockSecureStore.module,
}));
jest.mock('expo-crypto/build/aes/ExpoCryptoAES', () =>
  jest.requireActual('../../scripts/phone/native/aesCrypto.cjs'),
);

interface App {
  seal: typeof import('./seal');
  storage: typeof import('./storage').storage;
  AsyncStorage: typeof import('@react-native-async-storage/async-storage').default;
}

/** As after a restart, with a storage that is still empty. */
function startApp(): App {
  const app: Partial<App> = {};
  jest.isolateModules(() => {
    app.seal = require('./seal');
    app.storage = require('./storage').storage;
    app.AsyncStorage = require('@react-native-async-storage/async-storage');
  });
  return app as App;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'android');
});

async function expectFailure(task: Promise<unknown>) {
  const failure = expect(task).rejects.toThrow();
  await jest.advanceTimersByTimeAsync(1000);
  await failure;
}

test('Android reads back what it stored', async () => {
  const { storage } = startApp();
  await storage.setItem('session', '{"balance":"₹500"}');
  expect(await storage.getItem('session')).toBe('{"balance":"₹500"}');
});

test('a value that cannot be decrypted is logged and counts as missing', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { storage, AsyncStorage } = startApp();
  await AsyncStorage.setItem('session', 'AAAA');
  expect(await storage.getItem('session')).toBeNull();
  expect(log).toHaveBeenCalledWith(expect.stringContaining('session'), expect.anything());
});

test('a key outlasts a time in which the key store is down', async () => {
  const sealed = await startApp().seal.seal('text');
  const { seal } = startApp();
  mockSecureStore.setDown(true);
  await expectFailure(seal.unseal(sealed));
  await expectFailure(seal.seal('other'));
  mockSecureStore.setDown(false);
  expect(await seal.unseal(sealed)).toBe('text');
});

test('after Android has broken the keychain, each time, values can be stored again', async () => {
  let sealed = await startApp().seal.seal('first');
  for (const text of ['second', 'third']) {
    mockSecureStore.breakUsedKeychains();
    const { seal } = startApp();
    await expectFailure(seal.unseal(sealed));
    sealed = await seal.seal(text);
    const unsealed = startApp().seal.unseal(sealed);
    await jest.advanceTimersByTimeAsync(1000);
    expect(await unsealed).toBe(text);
  }
});

test('it gives up if the phone reads nothing at all', async () => {
  jest.spyOn(mockSecureStore.module, 'getValueWithKeyAsync').mockRejectedValue(new Error('Lost'));
  await expectFailure(startApp().seal.seal('text'));
});

const BROKEN = 'broken-keychains';
const DOWN = 'key-store-down';

/** Expo's module for Android, where each keychain has a key of its own. Without an entry it isn't needed. */
module.exports = function createSecureStore(disk) {
  const entryOf = (key, { keychainService = 'key_v1' }) => `secure/${keychainService}/${key}`;
  function unlock({ keychainService = 'key_v1' }) {
    if (disk.get(DOWN) || disk.get(BROKEN)?.includes(keychainService)) {
      throw new Error('Could not use the keychain. Caused by: Keystore operation failed');
    }
  }
  return {
    module: {
      async getValueWithKeyAsync(key, options) {
        // A key store that is down finds no key for the entry, which is then taken for lost.
        if (disk.get(DOWN)) disk.delete(entryOf(key, options));
        const value = disk.get(entryOf(key, options));
        if (value === undefined) return null;
        unlock(options);
        return value;
      },
      async setValueWithKeyAsync(value, key, options) {
        unlock(options);
        disk.set(entryOf(key, options), value);
      },
    },
    /** For good, as an update of the system may do it. */
    breakUsedKeychains() {
      const entries = [...disk.keys()].filter((key) => key.startsWith('secure/'));
      disk.set(
        BROKEN,
        entries.map((entry) => entry.split('/')[1]),
      );
    },
    setDown: (isDown) => void disk.set(DOWN, isDown),
  };
};

// Google sign-in: the native module of @react-native-google-signin/google-signin.
const ACCOUNT = 'google/last-account';
const CLIENT = /^[^.]+\.apps\.googleusercontent\.com$/;

const CODES = {
  android: { SIGN_IN_CANCELLED: '12501', SIGN_IN_REQUIRED: '4' },
  ios: { SIGN_IN_CANCELLED: '-5', SIGN_IN_REQUIRED: '-4', SCOPES_ALREADY_GRANTED: '-8' },
};

const nativeError = (code, message) => Object.assign(new Error(message), { code });

module.exports = ({ platform, disk, reportError }) => {
  const isAndroid = platform === 'android';
  const codes = CODES[platform];
  let options;
  let picker;
  let hasPlayServices = true;

  function end(outcome, value) {
    const { [outcome]: settle } = picker;
    picker = undefined;
    settle(value);
  }

  return {
    modules: {
      RNGoogleSignin: {
        getConstants: () => ({
          ...codes,
          IN_PROGRESS: 'ASYNC_OP_IN_PROGRESS',
          PLAY_SERVICES_NOT_AVAILABLE: 'PLAY_SERVICES_NOT_AVAILABLE',
        }),
        async configure(values) {
          options = values;
          return null;
        },
        async playServicesAvailable() {
          if (hasPlayServices) return true;
          throw nativeError('PLAY_SERVICES_NOT_AVAILABLE', 'Play services not available');
        },
        async signOut() {
          if (isAndroid && !options) throw nativeError('RNGoogleSignin', 'apiClient is null');
          disk.delete(ACCOUNT);
          return null;
        },
        async signIn() {
          if (isAndroid && !options) throw nativeError('RNGoogleSignin', 'apiClient is null');
          if (!isAndroid && !CLIENT.test(options?.iosClientId)) {
            reportError('The app has ended: it is missing support for the URL scheme');
          }
          if (options.webClientId === '') throw nativeError('10', 'DEVELOPER_ERROR: Follow …');
          // Android doesn't ask again.
          if (isAndroid && disk.has(ACCOUNT)) return { user: { email: disk.get(ACCOUNT) } };
          return new Promise((resolve, reject) => {
            picker = { resolve, reject };
          });
        },
        async getTokens() {
          if (!disk.has(ACCOUNT)) {
            throw nativeError('getTokens', 'getTokens requires a user to be signed in');
          }
          return { idToken: 'id', accessToken: disk.get(ACCOUNT) };
        },
        clearCachedAccessToken: async () => null,
      },
    },
    controls: {
      isOpen: () => picker !== undefined,
      choose(email) {
        disk.set(ACCOUNT, email);
        end('resolve', { user: { email }, idToken: 'id', scopes: options.scopes });
      },
      close: () => end('reject', nativeError(codes.SIGN_IN_CANCELLED, 'The user canceled')),
      /** A build whose certificate Google doesn't know, or a lost connection. */
      fail: () =>
        end(
          'reject',
          isAndroid
            ? nativeError('10', 'DEVELOPER_ERROR: Follow troubleshooting instructions at …')
            : nativeError('-1', 'RNGoogleSignIn: Unknown error in google sign in., Error Domain=…'),
        ),
      removePlayServices() {
        hasPlayServices = false;
      },
      account: () => disk.get(ACCOUNT),
    },
  };
};

import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { googleSignIn } from './googleSignIn';

jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: {
    configure: jest.fn(),
    signOut: async () => null,
    signIn: jest.fn(async () => ({ type: 'success' })),
  },
}));

test('iPhones refuse without the client whose URL scheme the app needs: the SDK would end it', async () => {
  const options = { webClientId: '', scopes: [] };
  await googleSignIn.configure({ ...options, iosClientId: '' });
  await expect(googleSignIn.signIn()).rejects.toThrow('not available');
  expect(GoogleSignin.signIn).not.toHaveBeenCalled();

  await googleSignIn.configure({ ...options, iosClientId: '1-a.apps.googleusercontent.com' });
  expect(await googleSignIn.signIn()).toEqual({ type: 'success' });
});

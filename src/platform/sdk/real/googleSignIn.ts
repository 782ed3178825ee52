import {
  GoogleSignin,
  isErrorWithCode,
  statusCodes,
} from '@react-native-google-signin/google-signin';
import { Platform } from 'react-native';
import { logError } from '@/utils/logError';
import type { GoogleSignIn } from '../googleSignIn';

const FAILED = 'Google sign-in failed. Please try again.';
const NO_PLAY_SERVICES =
  'Sign-in with Google needs Google Play services. Please update them, or use your email.';

/** The SDK's own messages are for developers. */
function fail(error: unknown): never {
  logError('Google sign-in:', error);
  const lacksPlayServices =
    isErrorWithCode(error) && error.code === statusCodes.PLAY_SERVICES_NOT_AVAILABLE;
  throw new Error(lacksPlayServices ? NO_PLAY_SERVICES : FAILED);
}

const signOut = () => GoogleSignin.signOut().catch(() => {});

let canSignIn = false;

export const googleSignIn: GoogleSignIn = {
  async configure({ webClientId, iosClientId, scopes }) {
    // Prebuild derives the URL scheme from this id. Without the scheme, signing in ends the app on iOS.
    canSignIn = Platform.OS !== 'ios' || iosClientId.endsWith('.apps.googleusercontent.com');
    if (!canSignIn) return;
    // Google rejects an empty web id.
    GoogleSignin.configure({
      webClientId: webClientId || undefined,
      iosClientId,
      scopes: [...scopes],
    });
  },
  hasPlayServices: async () => GoogleSignin.hasPlayServices().catch(fail),
  async signIn() {
    if (!canSignIn) throw new Error('Google sign-in is not available in this version of the app.');
    await signOut(); // otherwise Android takes the last account again, without asking
    const { type } = await GoogleSignin.signIn().catch(fail);
    return { type };
  },
  async getTokens() {
    const { accessToken } = await GoogleSignin.getTokens().catch(fail);
    // The token stays valid, but Android would return it again after it has expired.
    GoogleSignin.clearCachedAccessToken(accessToken).catch(() => {});
    signOut(); // leaves nothing of the account for the phone's next user
    return { accessToken };
  },
};

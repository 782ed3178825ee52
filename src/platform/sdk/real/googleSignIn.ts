import { GoogleSignin } from '@react-native-google-signin/google-signin';
import type { GoogleSignIn } from '../googleSignIn';

export const googleSignIn: GoogleSignIn = {
  async configure({ webClientId, iosClientId, scopes }) {
    // Without the id, iOS takes that of the Firebase project.
    const ids = iosClientId ? { webClientId, iosClientId } : { webClientId };
    GoogleSignin.configure({ ...ids, scopes: [...scopes] });
  },
  hasPlayServices: async () => GoogleSignin.hasPlayServices(),
  async signIn() {
    // Otherwise Android takes the last account again, without asking.
    await GoogleSignin.signOut().catch(() => {});
    const { type } = await GoogleSignin.signIn();
    return { type };
  },
  getTokens: async () => GoogleSignin.getTokens(),
};

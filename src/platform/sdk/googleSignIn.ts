import { standIn } from '../simulator/standIn';
import { realSdks } from './realSdks';

/** Rejects with messages for the user. */
export interface GoogleSignIn {
  configure(options: {
    webClientId: string;
    iosClientId: string;
    scopes: readonly string[];
  }): Promise<void>;
  /** Rejects if Play services are missing. */
  hasPlayServices(): Promise<boolean>;
  signIn(): Promise<{ type: 'success' | 'cancelled' }>;
  /** Call it once after each `signIn`, which it ends. */
  getTokens(): Promise<{ accessToken: string }>;
}

const ACCOUNTS = ['asha.rao@gmail.example', 'vikram.mehta@gmail.example'];
let account: string | undefined;

export const googleSignIn: GoogleSignIn = standIn<GoogleSignIn>(
  'Google sign-in',
  realSdks.googleSignIn,
  {
    async configure() {},
    hasPlayServices: async () => true,
    async signIn() {
      const { showSystemPrompt } = await import('../simulator/systemPrompt');
      const choice = await showSystemPrompt({
        title: 'Choose an account',
        message: 'to continue with Google',
        choices: [...ACCOUNTS, 'Lose the connection', 'Cancel'],
      });
      if (choice === 'Lose the connection') {
        throw new Error('Google sign-in failed. Please try again.');
      }
      account = ACCOUNTS.find((email) => email === choice);
      return { type: account ? 'success' : 'cancelled' };
    },
    async getTokens() {
      if (!account) throw new Error('Nobody is signed in with Google.');
      return { accessToken: account };
    },
  },
);

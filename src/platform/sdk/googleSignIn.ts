import { standIn } from '../simulator/standIn';

export interface GoogleSignIn {
  configure(options: {
    webClientId: string;
    iosClientId: string;
    scopes: readonly string[];
  }): Promise<void>;
  /** Fails where Play services are missing. */
  hasPlayServices(): Promise<boolean>;
  signIn(): Promise<{ type: 'success' | 'cancelled' }>;
  /** Of the account last signed in. */
  getTokens(): Promise<{ accessToken: string }>;
}

const ACCOUNTS = ['asha.rao@gmail.example', 'vikram.mehta@gmail.example'];
let account: string | undefined;

export const googleSignIn: GoogleSignIn = standIn<GoogleSignIn>('Google sign-in', {
  async configure() {},
  hasPlayServices: async () => true,
  async signIn() {
    const { showSystemPrompt } = await import('../simulator/systemPrompt');
    const choice = await showSystemPrompt({
      title: 'Choose an account',
      message: 'to continue with Google',
      choices: [...ACCOUNTS, 'Cancel'],
    });
    account = ACCOUNTS.find((one) => one === choice);
    return { type: account ? 'success' : 'cancelled' };
  },
  async getTokens() {
    if (!account) throw new Error('Nobody is signed in with Google.');
    return { accessToken: account };
  },
});

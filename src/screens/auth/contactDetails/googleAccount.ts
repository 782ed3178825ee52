import { googleSignIn } from '@/platform/sdk/googleSignIn';
import { completeSignUp } from '@/services/session/completeSignUp';
import { LoginService } from '@/services/session/LoginService';
import { refusalOf } from '../login/otpResponses';
import { findOwner } from './findOwner';
import { withReferral } from './withReferral';

/** Alert content explaining why the account can't be connected. */
export interface Refusal {
  title: string;
  message?: string;
}

/** Opens the account picker. Resolves to the access token, or undefined if cancelled. */
export async function chooseAccount(): Promise<string | undefined> {
  await googleSignIn.hasPlayServices();
  const { type } = await googleSignIn.signIn();
  return type === 'success' ? (await googleSignIn.getTokens()).accessToken : undefined;
}

async function fetchIsAvailable(email: string): Promise<boolean> {
  const { data: check } = await LoginService.isExistingEmailUser({ email });
  if (check.success === true && check.message === 1) return true;
  return (await findOwner(email)) !== undefined;
}

/** Sets the Google account's e-mail as the signed-in user's verified address. */
export async function connectAccount(
  accessToken: string,
  phone: string,
): Promise<{ name: string } | Refusal> {
  const { data: account } = await LoginService.googleEmailVerification(accessToken);
  const { email, name, family_name: familyName = '', given_name: givenName = '' } = account;
  if (!email || !name) return { title: '', message: 'Google sign-in failed. Please try again.' };

  if (!(await fetchIsAvailable(email))) return { title: '', message: 'Email already exists.' };

  const response = await withReferral((referral) =>
    LoginService.socialEmailVerify({
      access_token: accessToken,
      email,
      name,
      familyName,
      givenName,
      source: 'iosApp',
      userSwitch: true,
      ...referral,
    }),
  );
  if (!response.success) return { title: refusalOf(response) ?? 'Registration failed' };
  await completeSignUp(response, { name, email, phone });
  return { name };
}

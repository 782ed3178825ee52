import { googleSignIn } from '@/platform/sdk/googleSignIn';
import { completeSignUp } from '@/services/session/completeSignUp';
import { LoginService } from '@/services/session/LoginService';
import { withReferral } from './withReferral';

/** The alert that tells why an account can't be connected. */
export interface Refusal {
  title: string;
  message?: string;
}

/** Lets the person choose. Answers the account's access token, or nothing when none was chosen. */
export async function chooseAccount(): Promise<string | undefined> {
  await googleSignIn.hasPlayServices();
  const { type } = await googleSignIn.signIn();
  return type === 'success' ? (await googleSignIn.getTokens()).accessToken : undefined;
}

/** Makes the account's address the verified address of the signed-in user. */
export async function connectAccount(
  accessToken: string,
  phone: string,
): Promise<{ name: string } | Refusal> {
  const { data: account } = await LoginService.googleEmailVerification(accessToken);
  const { email, name, family_name: familyName = '', given_name: givenName = '' } = account;
  if (!email || !name) return { title: '', message: 'Google sign-in failed. Please try again.' };

  const { data: check } = await LoginService.isExistingEmailUser({ email });
  const isFree = check.success === true && check.message === 1;
  if (!isFree) return { title: '', message: 'Email already exists.' };

  const answer = await withReferral((referral) =>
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
  if (!answer.success) return { title: answer.msg || 'Registration failed' };
  await completeSignUp(answer, { name, email, phone });
  return { name };
}

/*
 * Lets a signed-in user confirm an e-mail address or phone number and records one answer from the
 * survey after sign-up. An entered value first waits in a per-person pending record, a code is
 * sent to it, and only a correct code copies it onto the user. For e-mail, the address request
 * must come before the send request, which reads the pending address. A Google access token can
 * replace the code. Both e-mail routes end by crediting the friend whose referral code came along
 * and returning a signed-in response.
 */
import { readGoogleAccount } from '../google';
import { type Person, userFields } from '../people';
import { programmeOf } from '../referral/general';
import { depositProgrammeOf } from '../referral/onFd';
import { addSignUp } from '../referral/programme';
import { createRouter, type SandboxContext } from '../router';
import { currentUser, respondSignedIn } from '../signIn';
import { type Sandbox, stateFor } from '../state';
import { sendCode, validateCode } from './oneTimeCodes';

interface Contact {
  /** Of the friend whose link led to the sign-up. */
  refCode?: string;
  name?: string;
  email?: string;
  cCode?: string;
  mobile?: string;
  otp?: string;
  access_token?: string;
}

/** Answers to one of the questions after sign-up. */
interface Survey {
  qId?: string;
  feedback?: { npsFeedback?: string[] };
}

const USER_TYPES: Partial<Record<string, Person['userType']>> = {
  'Fixed deposits': 'fd',
  Bonds: 'bonds',
  'Unlisted shares': 'stocks',
  'Gold and silver': 'bullion',
};

/** Choosing exactly one product gives that product's user type; anything else is generic. */
const userTypeFor = ([product = '', ...others]: string[] = []): Person['userType'] =>
  (others.length === 0 && USER_TYPES[product]) || 'generic';

/** Contact details that are entered but not verified yet. */
const pendingContactOf = stateFor(
  (_: Person): { email?: string; phone?: string; refCode?: string } => ({}),
);

/**
 * Each person has two programmes with their own codes, so both are checked for an exact match. The
 * address recorded is the one on the user, so callers must assign the confirmed e-mail before
 * calling this.
 */
function creditFriend({ people }: Sandbox, { email }: Person, refCode?: string): void {
  for (const person of people) {
    const programme = [programmeOf, depositProgrammeOf]
      .map((of) => of(person))
      .find(({ code }) => code === refCode);
    if (programme) addSignUp(programme, email);
  }
}

const TOO_MANY_OTPS = {
  success: false,
  msg: 'You have asked for too many OTPs. Please try again in 30 minutes.',
};

/**
 * Compares with the values stored on other people, not with their pending entries. The user's own
 * current value doesn't count as taken, so it can be entered again.
 */
const isTaken = (context: SandboxContext, user: Person, field: 'email' | 'phone', value: string) =>
  context.get('sandbox').people.some((person) => person !== user && person[field] === value);

/** E-mail address and phone number of the signed-in user. */
export const contact = createRouter()
  .get('/users/getUserEmail', async (context) =>
    context.json({ success: true, ...userFields(await currentUser(context)) }),
  )
  .post('/users/updateUserEmail', async (context) => {
    const user = await currentUser(context);
    const { name = '', email = '', refCode } = await context.req.json<Contact>();
    if (isTaken(context, user, 'email', email)) {
      const message = 'This e-mail address belongs to another account.';
      return context.json({ success: false, message });
    }
    // The name is saved at once, whereas the address waits for its code. Merging into the pending
    // record also keeps a phone number that is being confirmed at the same time.
    user.name = name;
    // The app sends the code once, even if the address is corrected later.
    Object.assign(pendingContactOf(user), { email, ...(refCode && { refCode }) });
    return context.json({ success: true });
  })
  .get('/users/v2/userEmailVerify', async (context) => {
    const { email = '' } = pendingContactOf(await currentUser(context));
    const isSent = sendCode(context.get('sandbox'), email);
    return context.json(isSent ? { success: true, msg: 'OTP Generated' } : TOO_MANY_OTPS);
  })
  .post('/users/userEmailVerify', async (context) => {
    const user = await currentUser(context);
    const { otp } = await context.req.json<Contact>();
    const { email = '', refCode } = pendingContactOf(user);
    // A message means failure; undefined means that the code was right and is now used up. Sending
    // the same request again therefore gets the "expired" message.
    const msg = validateCode(context.get('sandbox'), email, otp);
    if (msg) return context.json({ success: false, msg });
    Object.assign(user, { email, verified: true });
    creditFriend(context.get('sandbox'), user, refCode);
    return respondSignedIn(context, user);
  })
  .post('/users/v2/userEmailVerify', async (context) => {
    const user = await currentUser(context);
    const { email = '', name = '', access_token = '', refCode } = await context.req.json<Contact>();
    // The address must equal the one in the Google account that the token yields. If no account
    // can be read, the left side is undefined, which never equals the string in `email`.
    if (
      readGoogleAccount(access_token)?.email !== email ||
      isTaken(context, user, 'email', email)
    ) {
      return context.json({ success: false, msg: 'Unable to verify this Google account' });
    }
    Object.assign(user, { email, name, verified: true });
    // The code from this request wins; one saved earlier with a typed address is used only if the
    // request has none.
    creditFriend(context.get('sandbox'), user, refCode ?? pendingContactOf(user).refCode);
    return respondSignedIn(context, user);
  })
  .post('/users/sendOtp', async (context) => {
    const user = await currentUser(context);
    const { cCode = '', mobile = '' } = await context.req.json<Contact>();
    // Joined without a separator: '91' and '9876543210' become '919876543210'. The same string
    // serves for the uniqueness check, the rate limit and the stored number.
    const phone = `${cCode}${mobile}`;
    if (isTaken(context, user, 'phone', phone)) {
      return context.json({ success: false, msg: 'This number belongs to another account.' });
    }
    // Stored before sending, because validateOtp gets only the code and takes the number from
    // here. A later request for another number replaces it.
    pendingContactOf(user).phone = phone;
    const isSent = sendCode(context.get('sandbox'), phone);
    return context.json(isSent ? { success: true } : TOO_MANY_OTPS);
  })
  .post('/users/validateOtp', async (context) => {
    const user = await currentUser(context);
    const { otp } = await context.req.json<Contact>();
    const { phone = '' } = pendingContactOf(user);
    const message = validateCode(context.get('sandbox'), phone, otp);
    // The error text is in `message` here but in `msg` when sending, so the two responses can't be
    // handled alike.
    if (message) return context.json({ success: false, message });
    Object.assign(user, { phone, phoneVerified: true });
    return context.json({ success: true });
  })
  .post('/nps/feedback', async (context) => {
    const user = await currentUser(context);
    const { qId, feedback } = await context.req.json<Survey>();
    // Only the 'products' answer has an effect: ['Bonds'] gives 'bonds', while two choices or no
    // feedback give 'generic'. Other questions are acknowledged without being stored.
    if (qId === 'products') user.userType = userTypeFor(feedback?.npsFeedback);
    return context.json({ success: true });
  });

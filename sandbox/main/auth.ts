import { setTimeout as wait } from 'node:timers/promises';
import { newPerson } from '../people';
import { createRouter } from '../router';
import { respondSignedIn, signOut } from '../signIn';
import type { Sandbox } from '../state';
import { sendCode, validateCode } from './oneTimeCodes';

/** Credentials with which staff sign in as another user. */
const STAFF = { prefix: '_staff_user_', password: 'sandbox' };

const LIMIT_REACHED = { success: false, otp: false, message: 8 };

/** Test numbers for the sign-up failure paths. */
const REFUSED_NUMBERS: Partial<Record<string, object>> = {
  '919000000011': { success: false, otp: false, message: 5 },
  '919000000012': LIMIT_REACHED,
  '919000000013': {
    success: false,
    otp: false,
    message: 9,
    data: 'This number belongs to a closed account. Please sign up with another one.',
  },
};
const SLOW_NUMBER = '919000000014';
const EXPIRED_OTP_NUMBER = '919000000015';

const findByPhone = ({ people }: Sandbox, phone: string) =>
  people.find((person) => person.phone === phone);

interface AuthParams {
  cCode?: string;
  mobile?: string;
  email?: string;
  otp?: string;
  password?: string;
  captchaToken?: string;
}

const phoneOf = ({ cCode = '', mobile = '' }: AuthParams) => `${cCode}${mobile}`;

const CAPTCHA_REQUIRED = {
  success: false,
  otp: false,
  data: 'Please prove that you are no robot.',
};

/** Tells the website which page to open after sign-in. */
const AFTER_SIGN_IN = { otp: false, url: 'dashboard' };

export const auth = createRouter()
  .post('/auth/register', async (context) => {
    const sandbox = context.get('sandbox');
    const params = await context.req.json<AuthParams>();
    const phone = phoneOf(params);
    if (!params.captchaToken) return context.json(CAPTCHA_REQUIRED);
    if (findByPhone(sandbox, phone))
      return context.json({ success: false, otp: false, message: 2 });
    const refusal = REFUSED_NUMBERS[phone];
    if (refusal) return context.json(refusal);
    if (phone === SLOW_NUMBER) await wait(20_000);
    if (!sendCode(sandbox, phone)) return context.json(LIMIT_REACHED);
    return context.json({ success: true, otp: true });
  })
  .get('/auth/verify', async (context) => {
    const sandbox = context.get('sandbox');
    const params: AuthParams = context.req.query();
    const phone = phoneOf(params);
    const day = 24 * 60 * 60_000;
    const now = phone === EXPIRED_OTP_NUMBER ? Date.now() + day : Date.now();
    const msg = validateCode(sandbox, phone, params.otp, now);
    if (msg) return context.json({ success: false, msg });
    const person = findByPhone(sandbox, phone) ?? newPerson(phone);
    if (!sandbox.people.includes(person)) sandbox.people.push(person);
    return respondSignedIn(context, person, AFTER_SIGN_IN);
  })
  .post('/auth/resendOtp', async (context) => {
    const params = await context.req.json<AuthParams>();
    if (!sendCode(context.get('sandbox'), phoneOf(params))) {
      const data = 'You have asked for too many OTPs. Please try again in 30 minutes.';
      return context.json({ success: false, data });
    }
    return context.json({ success: true });
  })
  .post('/auth/login', async (context) => {
    const sandbox = context.get('sandbox');
    const params = await context.req.json<AuthParams>();
    if (params.password !== undefined) {
      const email = params.email?.replace(STAFF.prefix, '');
      const person = sandbox.people.find((candidate) => email && candidate.email === email);
      const isStaffLogin = params.email !== email && params.password === STAFF.password;
      return person && isStaffLogin
        ? respondSignedIn(context, person, AFTER_SIGN_IN)
        : context.json({ success: false });
    }
    if (!params.captchaToken) return context.json(CAPTCHA_REQUIRED);
    const phone = phoneOf(params);
    const person = findByPhone(sandbox, phone);
    if (!person) return context.json({ success: false, otp: false });
    if (params.otp === undefined) {
      const isSent = sendCode(sandbox, phone);
      return context.json(isSent ? { success: true, otp: true } : LIMIT_REACHED);
    }
    const data = validateCode(sandbox, phone, params.otp);
    return data
      ? context.json({ success: false, otp: false, message: 3, data })
      : respondSignedIn(context, person, AFTER_SIGN_IN);
  })
  .post('/auth/isExisitingUser', async (context) => {
    const { email } = await context.req.json<AuthParams>();
    const isTaken = context.get('sandbox').people.some((person) => person.email === email);
    return context.json({ success: true, message: isTaken ? 2 : 1 });
  })
  .post('/auth/logout', async (context) => {
    await signOut(context);
    return context.json({ success: true, message: 'Logged out' });
  });

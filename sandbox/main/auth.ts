import { setTimeout as wait } from 'node:timers/promises';
import { newPerson } from '../people';
import { createRouter } from '../router';
import { signedIn, signOut } from '../signIn';
import type { Sandbox } from '../state';
import { refuseCode, sendCode } from './oneTimeCodes';

/** How the app's own people sign in as somebody else. */
const STAFF = { prefix: '_staff_user_', password: 'sandbox' };

const LIMIT_REACHED = { success: false, otp: false, message: 8 };

/** New numbers that the server refuses or keeps waiting, so that every way out can be walked. */
const ODD_NUMBERS: Partial<Record<string, object>> = {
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
const LATE_NUMBER = '919000000015';

const personWith = ({ people }: Sandbox, phone: string) =>
  people.find((person) => person.phone === phone);

interface Sent {
  cCode?: string;
  mobile?: string;
  email?: string;
  otp?: string;
  password?: string;
  captchaToken?: string;
}

const phoneOf = ({ cCode = '', mobile = '' }: Sent) => `${cCode}${mobile}`;

const NO_ROBOTS = { success: false, otp: false, data: 'Please prove that you are no robot.' };

/** What the web site opens after a sign-in. */
const NEXT = { otp: false, url: 'dashboard' };

export const auth = createRouter()
  .post('/auth/register', async (context) => {
    const sandbox = context.get('sandbox');
    const sent = await context.req.json<Sent>();
    const phone = phoneOf(sent);
    if (!sent.captchaToken) return context.json(NO_ROBOTS);
    if (personWith(sandbox, phone)) return context.json({ success: false, otp: false, message: 2 });
    const refusal = ODD_NUMBERS[phone];
    if (refusal) return context.json(refusal);
    if (phone === SLOW_NUMBER) await wait(20_000);
    if (!sendCode(sandbox, phone)) return context.json(LIMIT_REACHED);
    return context.json({ success: true, otp: true });
  })
  .get('/auth/verify', async (context) => {
    const sandbox = context.get('sandbox');
    const sent: Sent = context.req.query();
    const phone = phoneOf(sent);
    const day = 24 * 60 * 60_000;
    const now = phone === LATE_NUMBER ? Date.now() + day : Date.now();
    const msg = refuseCode(sandbox, phone, sent.otp, now);
    if (msg) return context.json({ success: false, msg });
    const person = personWith(sandbox, phone) ?? newPerson(phone);
    if (!sandbox.people.includes(person)) sandbox.people.push(person);
    return signedIn(context, person, NEXT);
  })
  .post('/auth/resendOtp', async (context) => {
    const sent = await context.req.json<Sent>();
    if (!sendCode(context.get('sandbox'), phoneOf(sent))) {
      const data = 'You have asked for too many OTPs. Please try again in 30 minutes.';
      return context.json({ success: false, data });
    }
    return context.json({ success: true });
  })
  .post('/auth/login', async (context) => {
    const sandbox = context.get('sandbox');
    const sent = await context.req.json<Sent>();
    if (sent.password !== undefined) {
      const email = sent.email?.replace(STAFF.prefix, '');
      const person = sandbox.people.find((each) => email && each.email === email);
      const mayEnter = sent.email !== email && sent.password === STAFF.password;
      return person && mayEnter
        ? signedIn(context, person, NEXT)
        : context.json({ success: false });
    }
    if (!sent.captchaToken) return context.json(NO_ROBOTS);
    const phone = phoneOf(sent);
    const person = personWith(sandbox, phone);
    if (!person) return context.json({ success: false, otp: false });
    if (sent.otp === undefined) {
      const isSent = sendCode(sandbox, phone);
      return context.json(isSent ? { success: true, otp: true } : LIMIT_REACHED);
    }
    const data = refuseCode(sandbox, phone, sent.otp);
    return data
      ? context.json({ success: false, otp: false, message: 3, data })
      : signedIn(context, person, NEXT);
  })
  .post('/auth/isExisitingUser', async (context) => {
    const { email } = await context.req.json<Sent>();
    const isTaken = context.get('sandbox').people.some((person) => person.email === email);
    return context.json({ success: true, message: isTaken ? 2 : 1 });
  })
  .post('/auth/logout', async (context) => {
    await signOut(context);
    return context.json({ success: true, message: 'Logged out' });
  });

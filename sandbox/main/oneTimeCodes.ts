import { ONE_TIME_CODE } from '../signIn';
import { type Sandbox, stateFor } from '../state';

const MINUTE = 60_000;
const LIFETIME = 10 * MINUTE;
const LIMIT = { codes: 5, period: 30 * MINUTE };

/** When codes went out, by phone number or e-mail address. */
const sendings = stateFor((_: Sandbox) => new Map<string, number[]>());

/** False, and nothing goes out, when somebody has asked too often. */
export function sendCode(sandbox: Sandbox, recipient: string, now = Date.now()): boolean {
  const all = sendings(sandbox);
  const recent = (all.get(recipient) ?? []).filter((time) => now - time < LIMIT.period);
  if (recent.length >= LIMIT.codes) return false;
  all.set(recipient, [...recent, now]);
  return true;
}

/** Why a code can't be taken; nothing for the right one, which works once. */
export function refuseCode(
  sandbox: Sandbox,
  recipient: string,
  code: unknown,
  now = Date.now(),
): string | undefined {
  const all = sendings(sandbox);
  const last = all.get(recipient)?.at(-1);
  if (last === undefined || now - last > LIFETIME) {
    return 'This OTP has expired. Please ask for a new one.';
  }
  if (code !== ONE_TIME_CODE) return 'Incorrect OTP. Please check it and try again.';
  all.delete(recipient);
  return undefined;
}

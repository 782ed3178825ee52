import { ONE_TIME_CODE } from '../signIn';
import { type Sandbox, stateFor } from '../state';

const MINUTE = 60_000;
const LIFETIME_MS = 10 * MINUTE;
const LIMIT = { codes: 5, periodMs: 30 * MINUTE };

/** Send times by phone number or e-mail address. */
const sendTimesOf = stateFor((_: Sandbox) => new Map<string, number[]>());

/** Returns false, without sending, when the rate limit is reached. */
export function sendCode(sandbox: Sandbox, recipient: string, now = Date.now()): boolean {
  const sendTimes = sendTimesOf(sandbox);
  const recent = (sendTimes.get(recipient) ?? []).filter((time) => now - time < LIMIT.periodMs);
  if (recent.length >= LIMIT.codes) return false;
  sendTimes.set(recipient, [...recent, now]);
  return true;
}

/** Returns an error message, or undefined for the correct code, which is then consumed. */
export function validateCode(
  sandbox: Sandbox,
  recipient: string,
  code: unknown,
  now = Date.now(),
): string | undefined {
  const sendTimes = sendTimesOf(sandbox);
  const last = sendTimes.get(recipient)?.at(-1);
  if (last === undefined || now - last > LIFETIME_MS) {
    return 'This OTP has expired. Please ask for a new one.';
  }
  if (code !== ONE_TIME_CODE) return 'Incorrect OTP. Please check it and try again.';
  sendTimes.delete(recipient);
  return undefined;
}

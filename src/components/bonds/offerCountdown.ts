import { parseDate } from '@/utils/dates';

const OFFER_DAYS = 7;
const DAY_MS = 24 * 60 * 60 * 1000;

/** Reminds a new user how long the sign-up offer lasts. Undefined without a running offer. */
export function offerCountdown(
  signedUpOn: string | undefined,
  benefit: string | undefined,
  now = Date.now(),
): string | undefined {
  const start = parseDate(signedUpOn, 'ISO')?.startOf('day');
  if (!start || !benefit) return undefined;
  const daysLeft = OFFER_DAYS - Math.trunc((now - start.valueOf()) / DAY_MS);
  if (daysLeft <= 0) return undefined;
  const deadline = daysLeft === 1 ? 'by today' : `within ${daysLeft} days`;
  return `Finish your KYC ${deadline} and get upto ${benefit} offer benefit on 1st investment.`;
}

import type { PriceRecord } from '@/api/bondRecords';
import { addDays } from './calendar';

const SPECIAL_DAYS = 30;
/** Fractions of the amount. */
const USUAL = 0.0025;
const SPECIAL = 0.005;

interface Investor {
  hasInvested: boolean;
  signedUp: number;
}

export type Benefit = ReturnType<typeof benefitFor>;

/** The first investment is cheaper, and cheaper still in the month after the sign-up. */
export function benefitFor({ hasInvested, signedUp }: Investor, now = Date.now()) {
  const daysLeft = Math.floor((addDays(signedUp, SPECIAL_DAYS) - now) / addDays(0, 1));
  const isSpecial = !hasInvested && daysLeft >= 0;
  return {
    share: hasInvested ? 0 : isSpecial ? SPECIAL : USUAL,
    told: {
      isSpecialBenefitUser: isSpecial,
      perTxnRefereralSpecialBenefitLimit: SPECIAL,
      perTxnRefereralBenefitLimit: USUAL,
      ...(isSpecial && { specialBenefitExpiringInDays: daysLeft }),
    } satisfies PriceRecord['referralBenefits'],
  };
}

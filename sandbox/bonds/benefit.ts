import type { PriceRecord } from '@/api/bondRecords';
import { addDays } from './calendar';

const SPECIAL_DAYS = 30;
/** Discount rates, as fractions of the amount. */
const STANDARD_RATE = 0.0025;
const SPECIAL_RATE = 0.005;

interface Investor {
  hasInvested: boolean;
  signedUp: number;
}

export type Benefit = ReturnType<typeof benefitFor>;

/** The first investment is discounted, at a higher rate within 30 days of sign-up. */
export function benefitFor({ hasInvested, signedUp }: Investor, now = Date.now()) {
  const daysLeft = Math.floor((addDays(signedUp, SPECIAL_DAYS) - now) / addDays(0, 1));
  const isSpecial = !hasInvested && daysLeft >= 0;
  return {
    rate: hasInvested ? 0 : isSpecial ? SPECIAL_RATE : STANDARD_RATE,
    responseFields: {
      isSpecialBenefitUser: isSpecial,
      perTxnRefereralSpecialBenefitLimit: SPECIAL_RATE,
      perTxnRefereralBenefitLimit: STANDARD_RATE,
      ...(isSpecial && { specialBenefitExpiringInDays: daysLeft }),
    } satisfies PriceRecord['referralBenefits'],
  };
}

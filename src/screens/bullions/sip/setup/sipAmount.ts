import type { BullionSubscriptionPlan } from '@/api/bullionRecords';
import type { Limits } from '../../parts/useLimits';

/** The limits of a plan are wider for a user whose identity the partner has verified. */
export function sipLimits(
  plan: Partial<BullionSubscriptionPlan> | undefined,
  isValidated: boolean,
): Limits {
  const kyc = isValidated ? 'kyced' : 'non_kyced';
  return {
    min: plan?.minimum_sip_amounts?.[kyc] ?? 10,
    max: plan?.maximum_sip_amounts?.[kyc] ?? 15_000,
  };
}

export function amountError(text: string, { min, max }: Limits): string {
  const amount = Number(text);
  if (!(amount >= min)) return `Amount should be at least ₹${min}`;
  return amount > max ? `Amount should be between ₹${min} and ₹${max}` : '';
}

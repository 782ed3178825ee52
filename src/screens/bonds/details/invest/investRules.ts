import type { AssetRecord, PriceRecord } from '@/api/bondRecords';
import { needsKyc } from '@/components/bonds/userStateRules';
import type { UserStateName } from '@/constants/userStates';
import { digitsOnly } from '@/utils/masks';

export interface Selection {
  bond: AssetRecord;
  units: number;
  /** The last price that has arrived, which may be for other units. */
  price?: PriceRecord;
  priceError?: string;
}

export const minUnitsOf = ({ minUnits }: AssetRecord) => minUnits ?? 1;

const stepOf = ({ stepSize }: AssetRecord) => stepSize || 1;

export const moreUnits = (units: number, bond: AssetRecord) => units + stepOf(bond);

export const fewerUnits = (units: number, bond: AssetRecord) =>
  units > minUnitsOf(bond) ? Math.max(units - stepOf(bond), 0) : units;

export const typedUnits = (text: string) => Number(digitsOnly(text));

export const isBelowMinimum = ({ bond, units }: Selection) =>
  units === 0 || units < minUnitsOf(bond);

export const isAboveMaximum = ({ bond, price }: Selection) =>
  (price?.userAmount ?? 0) > (bond.maxAmt ?? 0);

export function investButtonName(state: UserStateName | ''): string {
  if (state === 'NEW') return 'Get Started';
  if (state === 'DOC_ERROR') return 'KYC Rejected';
  return state === 'PENDING' ? 'KYC Under Process' : 'Invest Now';
}

export function isButtonDisabled(state: UserStateName | '', selection: Selection): boolean {
  if (state === 'PENDING' || selection.priceError) return true;
  if (needsKyc(state)) return false;
  return isBelowMinimum(selection) || !selection.bond.isTxnAllowed || isAboveMaximum(selection);
}

/** In rupees. All are absent while there is no price for the units. */
export function amountsOf({ units, price, priceError }: Selection) {
  if (units === 0 || priceError || !price) return {};
  const { userAmount, accruedInterest = 0, futureCoupons, totalAmountAtMaturity } = price;
  return {
    total: userAmount,
    cleanPrice: userAmount === undefined ? undefined : userAmount - accruedInterest,
    couponPayout: futureCoupons?.reduce((sum, { justCoupon = 0 }) => sum + justCoupon, 0),
    atMaturity: totalAmountAtMaturity,
  };
}

/** `newUserOffer` is given only if the user qualifies for it. */
export function offerBenefit(newUserOffer: string | undefined, price?: PriceRecord) {
  if (newUserOffer) return `Upto ${newUserOffer}`;
  const percent = price?.referralBenefits?.discountInPercForUser;
  return percent ? `${percent}%` : undefined;
}

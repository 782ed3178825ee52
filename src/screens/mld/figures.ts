/*
 * Turns a debenture's raw terms into display strings, and holds the explanatory notes on floor and
 * cap, which share one sentence about the face value.
 */
import type { AssetRecord } from '@/api/bondRecords';
import { formatMoney } from '@/components/bonds/formatMoney';
import { formatDate } from '@/utils/dates';
import { MISSING } from '@/utils/figures';

/** A debenture's terms, as every one of its pages writes them. */
export function figuresOf(asset: Partial<AssetRecord> = {}) {
  const { minAmt, multiplier, minReturns = 0, maxReturns = 0, maturityDate } = asset;
  // A missing or zero amount or multiplier shows MISSING, whereas a missing floor or cap shows
  // "0%", because those two default to 0 above.
  return {
    minAmount: minAmt ? formatMoney(minAmt) : MISSING,
    multiplier: multiplier ? `${multiplier}x` : MISSING,
    minReturns: `${minReturns}%`,
    maxReturns: `${maxReturns}%`,
    maturity: formatDate(maturityDate, 'MM/DD/YYYY', 'Do MMM YYYY'),
  };
}

export const FACE_VALUE_NOTE = 'The returns are calculated on the Face Value of Rs. 1,00,000.';

export const FLOOR_INFO = `${FACE_VALUE_NOTE} Signifies the Floor (Minimum returns) on the returns in the MLD product that will be received on Maturity.`;

export const CAP_INFO = `${FACE_VALUE_NOTE} Signifies the Cap (Maximum returns) on the returns in the MLD product that will be received on Maturity.`;

import type { AssetRecord } from '@/api/bondRecords';

type Terms = Pick<AssetRecord, 'multiplier' | 'minReturns' | 'maxReturns'>;

interface Scenario {
  initialLevel: number;
  /** In percent. */
  niftyReturn: number;
  amount: number;
}

export function estimate({ initialLevel, niftyReturn, amount }: Scenario, terms: Terms = {}) {
  const { multiplier = 0, minReturns = 0, maxReturns = 0 } = terms;
  const unbounded = multiplier * niftyReturn;
  const maturityReturn = unbounded <= minReturns ? minReturns : Math.min(unbounded, maxReturns);
  return {
    // Dividing last keeps an exact half from falling just short and rounding down.
    endingLevel: Math.round((initialLevel * (100 + niftyReturn)) / 100),
    maturityReturn,
    maturityValue: (amount * (100 + maturityReturn)) / 100,
  };
}

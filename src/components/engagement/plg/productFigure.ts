/*
 * Turns a cross-sell product into the strings its card shows, choosing the source field by product
 * type. Shares get a price and a minimum order, deposits their best senior rate through
 * `bestRate`, and bonds and `mld` a plain value. Other types get an empty object, so callers must
 * cope with both fields being undefined.
 */
import type { CrossSellProduct } from '@/api/userRecords';
import { bestRate } from '@/components/fd/deposit';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';

export function minimumOrder(minUnits = 0): string {
  if (minUnits > 1) return `${minUnits} shares min`;
  return minUnits === 1 ? `${minUnits} share min` : '';
}

/** The headline figure of a cross-sell card, and the text beside it. */
export function productFigure(asset: CrossSellProduct): { figure?: string; subText?: string } {
  switch (asset.productType) {
    case 'unlistedEquities':
      return {
        figure: formatRupees(asset.price?.unitPrice),
        subText: minimumOrder(asset.minUnits),
      };
    case 'fd': {
      // A missing base rate counts as 0; left undefined, it would make that sum NaN and, through
      // `Math.max`, the result for all tenures. A missing list stays undefined, which `bestRate`
      // shows as "--".
      const returnsAndTenure = asset.returnsAndTenure?.map((tenure) => ({
        ...tenure,
        returns: tenure.returns ?? 0,
      }));
      return { figure: bestRate({ returnsAndTenure }, { isSenior: true }) };
    }
    case 'bonds':
      // `??` replaces only null and undefined, so a rate of 0 is shown as "0".
      return { figure: String(asset.xirr ?? MISSING) };
    case 'mld':
      return { figure: String(asset.maxReturns ?? MISSING) };
    default:
      return {};
  }
}

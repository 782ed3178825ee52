import type { AssetRecord } from '@/api/bondRecords';
import type { FdProduct } from '@/api/FdService';
import { bestRate, isDeposit } from '@/components/fd/deposit';

interface ProductReturn {
  /** In per cent; "--" if unknown. */
  rate: string;
  caption: string;
  /** Whether `rate` is the highest of several. */
  isBest: boolean;
}

/** The return to display on a card, for any product type. */
export function productReturn(
  item: FdProduct | AssetRecord,
  { isSenior }: { isSenior: boolean },
): ProductReturn {
  if (isDeposit(item)) {
    return { rate: bestRate(item, { isSenior }), caption: 'p.a.', isBest: true };
  }
  if (item.productType === 'bonds') {
    return { rate: String(item.xirr ?? 0), caption: 'XIRR p.a.', isBest: false };
  }
  return { rate: String(item.maxReturns ?? 0), caption: 'Absolute Returns', isBest: true };
}

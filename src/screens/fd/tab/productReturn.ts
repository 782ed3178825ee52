import type { AssetRecord } from '@/api/bondRecords';
import type { FdProduct } from '@/api/FdService';
import { bestRate, isDeposit } from '@/components/fd/deposit';

interface ProductReturn {
  /** In per cent; "--" where there is none. */
  rate: string;
  caption: string;
  /** Whether `rate` is the highest of several. */
  isBest: boolean;
}

/** What a card promises for a product of any kind. */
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

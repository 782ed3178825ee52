import { BullionsService } from '@/api/BullionsService';
import type { PartnerId, TradeSide } from '@/api/bullionRecords';
import { useRequest } from '@/hooks/useRequest';
import { selectActiveProduct } from '@/store/bullions/selectors';
import { useAppSelector } from '@/store/store';

export interface Limits {
  /** In rupees. */
  min: number;
  max: number;
}

const fetchLimits = async (productId: PartnerId, type: TradeSide) =>
  (await BullionsService.getTxnLimit({ productId, type })).data.data;

/** How much of the active product can be bought or sold at a time. The partner checks it, too. */
export function useLimits(side: TradeSide): Limits {
  const { productId } = useAppSelector(selectActiveProduct);
  const { data } = useRequest(fetchLimits, [productId, side], { enabled: productId !== '' });
  return { min: data?.min_amount ?? 10, max: data?.max_amount ?? 100_000 };
}

import { BullionsService } from '@/api/BullionsService';
import { createJournal } from '@/services/journal/createJournal';
import { reloadHoldings } from '@/store/bullions/holdings';
import { store } from '@/store/store';
import { nextPurchase, type Purchase, type PurchaseEvent } from './purchase';

async function fetchStatus({ orderId }: Purchase): Promise<PurchaseEvent> {
  const { data: body } = await BullionsService.getPaymentStatus({ orderId });
  const status = body.data?.payment_status ?? '';
  if (status === 'SUCCESS') void store.dispatch(reloadHoldings());
  return { type: 'checked', status, reason: body.success ? undefined : body.message };
}

/** The purchases of gold and silver. */
export const purchases = createJournal<Purchase, PurchaseEvent>({
  kind: 'bullionPurchase',
  next: nextPurchase,
  question: (purchase) =>
    purchase.stage === 'checking' || (purchase.stage === 'paying' && purchase.isSlow)
      ? { about: purchase.stage, send: () => fetchStatus(purchase) }
      : undefined,
});

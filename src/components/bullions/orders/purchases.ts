import { BullionsService } from '@/api/BullionsService';
import { createJournal } from '@/services/journal/createJournal';
import { outcomeOf } from '@/services/payments/outcome';
import { hasFact, isCheckoutOpen } from '@/services/payments/payment';
import { setOrderedWeight } from '@/store/bullions/bullions';
import { reloadHoldings } from '@/store/bullions/holdings';
import { store } from '@/store/store';
import { nextPurchase, type Purchase, type PurchaseEvent } from './purchase';

async function fetchStatus({ orderId, productCode, weights }: Purchase): Promise<PurchaseEvent> {
  const { data: body } = await BullionsService.getPaymentStatus({ orderId });
  const status = body.data?.payment_status ?? '';
  if (outcomeOf(status) === 'paid') {
    store.dispatch(setOrderedWeight({ productCode, weights }));
    void store.dispatch(reloadHoldings());
  }
  return { type: 'checked', status, reason: body.success ? undefined : body.message };
}

/** The purchases of gold and silver. */
export const purchases = createJournal<Purchase, PurchaseEvent>({
  kind: 'bullionPurchase',
  next: nextPurchase,
  question(purchase) {
    if (purchase.stage === 'ended' || !hasFact(purchase, 'slow', 'closed')) return undefined;
    const about = isCheckoutOpen(purchase) ? 'open checkout' : 'closed checkout';
    return { about, send: () => fetchStatus(purchase) };
  },
});

export const purchasesOf = (productCode: string) =>
  purchases.list().filter((purchase) => purchase.productCode === productCode);

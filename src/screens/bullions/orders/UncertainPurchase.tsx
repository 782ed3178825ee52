/*
 * Shows a notice while a purchase of the product is uncertain, and asks the partner about it when
 * it appears. The user can deny having paid, which goes to the journal as an event; the notice
 * goes away once `findUncertainPurchase` no longer finds the purchase.
 */
import { useEffect, useSyncExternalStore } from 'react';
import { purchases } from '@/components/bullions/orders/purchases';
import { findUncertainPurchase } from '@/components/bullions/orders/standing';
import { UncertainPaymentNotice } from '@/components/common/payment/UncertainPaymentNotice';
import { lastOf } from '@/services/payments/payment';

export const useUncertainPurchase = (productCode: string) =>
  useSyncExternalStore(purchases.onChange, () =>
    findUncertainPurchase(purchases.list(), productCode),
  );

export function UncertainPurchase({ productCode }: { productCode: string }) {
  const purchase = useUncertainPurchase(productCode);
  const id = purchase?.id;
  useEffect(() => {
    if (id) void purchases.ask(id); // the next question may be minutes away
  }, [id]);
  if (!purchase) return null;
  const deny = () => void purchases.receive(purchase.id, { type: 'denied' });
  // Undefined if no checkout was recorded as opened.
  const amount = lastOf(purchase, 'opened')?.amount;
  return <UncertainPaymentNotice orderedAt={purchase.startedAt} amount={amount} onDeny={deny} />;
}

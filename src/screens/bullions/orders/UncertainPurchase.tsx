import { useEffect, useSyncExternalStore } from 'react';
import { purchases } from '@/components/bullions/orders/purchases';
import { findUncertainPurchase } from '@/components/bullions/orders/standing';
import { UncertainPaymentNotice } from '@/components/common/payment/UncertainPaymentNotice';

export const useUncertainPurchase = (productCode: string) =>
  useSyncExternalStore(purchases.onChange, () =>
    findUncertainPurchase(purchases.list(), productCode),
  );

export function UncertainPurchase({ productCode }: { productCode: string }) {
  const { id, startedAt } = useUncertainPurchase(productCode) ?? {};
  useEffect(() => {
    if (id) void purchases.ask(id); // the next question may be minutes away
  }, [id]);
  if (!id) return null;
  const deny = () => void purchases.receive(id, { type: 'deny' });
  return <UncertainPaymentNotice orderedAt={startedAt} onDeny={deny} />;
}

import { useEffect, useSyncExternalStore } from 'react';
import { purchases } from '@/components/bullions/orders/purchases';
import { findUncertainPurchase } from '@/components/bullions/orders/standing';
import { UncertainPaymentNotice } from '@/components/common/payment/UncertainPaymentNotice';

export const useUncertainPurchase = (productCode: string) =>
  useSyncExternalStore(purchases.onChange, () =>
    findUncertainPurchase(purchases.list(), productCode),
  );

export function UncertainPurchase({ id }: { id: string }) {
  useEffect(() => void purchases.ask(id), [id]); // the next question may be minutes away
  return <UncertainPaymentNotice onDeny={() => void purchases.receive(id, { type: 'deny' })} />;
}

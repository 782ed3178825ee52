import { useEffect, useSyncExternalStore } from 'react';
import { type Purchase, purchases } from '@/components/bullions/orders/purchases';
import { UncertainPaymentNotice } from '@/components/common/payment/UncertainPaymentNotice';

/** The user's last purchase of a metal, while nobody knows whether it has been paid. */
export const useUnsettledPurchase = (productCode: string): Purchase | undefined =>
  useSyncExternalStore(purchases.onChange, () =>
    purchases.unsettled().findLast((purchase) => purchase.productCode === productCode),
  );

export function UnsettledPurchase({ purchase }: { purchase: Purchase }) {
  // Its checkout may have closed without telling us.
  useEffect(() => void purchases.follow(purchase), [purchase]);
  return <UncertainPaymentNotice onDeny={() => void purchases.deny(purchase)} />;
}

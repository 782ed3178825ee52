/*
 * Warns about an unsettled sale until the journal no longer lists it. Once the payout has been
 * requested the metal counts as sold, and before that only as possibly sold. With several
 * unsettled sales of a product, the last in the list is the one shown.
 */
import { useSyncExternalStore } from 'react';
import { type Sale, sales } from '@/components/bullions/orders/sales';
import { WarningNotice } from '@/components/common/WarningNotice';

/** The user's last sale of a metal, until it is certain that it has been paid out. */
export const useUnsettledSale = (productCode: string): Sale | undefined =>
  useSyncExternalStore(sales.onChange, () =>
    sales.unsettled().findLast((sale) => sale.productCode === productCode),
  );

export function UnsettledSale({ productCode }: { productCode: string }) {
  const sale = useUnsettledSale(productCode);
  if (!sale) return null;
  const metal = sale.productName.toLowerCase();
  return sale.isPayoutRequested ? (
    <WarningNotice
      title={`Your ${metal} has been sold`}
      text={`We are confirming the payout to ${sale.account.upi_id}, and will tell you.`}
    />
  ) : (
    <WarningNotice
      title={`Your ${metal} may have been sold`}
      text="We are checking your last sale, and will tell you how it ended. You can sell more after that."
    />
  );
}

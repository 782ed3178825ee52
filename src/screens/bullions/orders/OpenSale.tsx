/*
 * Warns about a sale of the product that is still open, and asks the partner about it. A `sold`
 * sale gets the notice on its payout, any other the notice that it may have been sold, which
 * speaks of selling more only if `blocksSales` says that the sale stands in the way.
 */
import { useEffect, useSyncExternalStore } from 'react';
import { sales } from '@/components/bullions/orders/sales';
import { blocksSales, findOpenSale } from '@/components/bullions/orders/standing';
import { WarningNotice } from '@/components/common/WarningNotice';

export const useOpenSale = (productCode: string) =>
  useSyncExternalStore(sales.onChange, () => findOpenSale(sales.list(), productCode));

export function OpenSale({ productCode }: { productCode: string }) {
  const sale = useOpenSale(productCode);
  const id = sale?.id;
  // Depends on the id and not on the sale, or each change to the record would ask again.
  useEffect(() => {
    if (id) void sales.ask(id); // the next question may be minutes away
  }, [id]);
  if (!sale) return null;
  const metal = sale.productName.toLowerCase();
  return sale.stage === 'sold' ? (
    <WarningNotice
      title={`Your ${metal} has been sold`}
      text={`We are confirming the payout to ${sale.account.upi_id}, and will tell you if it fails.`}
    />
  ) : (
    <WarningNotice
      title={`Your ${metal} may have been sold`}
      text={`${blocksSales(sale) ? `You can sell more ${metal} once we know. ` : ''}We are checking your last sale, and will tell you how it ended.`}
    />
  );
}

import { ordersOf, shareOrders } from '@/components/unlistedEquity/orders/shareOrders';
import { showUnconfirmedAlert } from '@/services/payments/messages';
import { paymentNotice } from '@/services/payments/payment';

/** Reports a share's payments again, and tells a user who is still there if that fails. */
export async function confirmPayments(isin: string, isThere: () => boolean): Promise<void> {
  const findPaid = () =>
    ordersOf(isin).filter((record) => paymentNotice(record)?.name === 'unconfirmed');
  await Promise.all(findPaid().map(({ id }) => shareOrders.ask(id)));
  if (findPaid().length > 0 && isThere()) showUnconfirmedAlert();
}

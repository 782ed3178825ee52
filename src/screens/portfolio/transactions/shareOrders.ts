import type { UnlistedEquityAsset, UnlistedTransaction } from '@/api/unlistedRecords';

/** An order of unlisted shares with the logo of its company. */
export interface ShareOrder extends UnlistedTransaction {
  logoUrl?: string;
}

/** Paid, and waiting to be processed. */
export const isProcessing = ({ status, timeline }: UnlistedTransaction): boolean =>
  status === 'Payment Received' &&
  timeline?.orderCreated?.status === 'success' &&
  timeline.paymentReceived?.status === 'success' &&
  timeline.orderProcessed?.status === 'inProgress';

export const isRejected = ({ status }: UnlistedTransaction): boolean => status === 'Order Rejected';

const isBasket = ({ ISIN = '' }: UnlistedTransaction): boolean => ISIN.includes('BASKETISIN');

/** The orders of single shares, with the logos that the listed shares have. */
export function singleShareOrders(
  orders: readonly UnlistedTransaction[],
  shares: readonly UnlistedEquityAsset[],
): ShareOrder[] {
  const logos = new Map(shares.map(({ ISIN, company }) => [ISIN, company?.logoUrl]));
  return orders
    .filter((order) => !isBasket(order))
    .map((order) => {
      const logoUrl = order.ISIN && logos.get(order.ISIN);
      return logoUrl ? { ...order, logoUrl } : order;
    });
}

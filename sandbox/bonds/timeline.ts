import type { TransactionRecord } from '@/api/bondRecords';
import { isSettled } from '../orders';
import { publicIssues } from './catalogue/issues';
import type { BondOrder } from './order';

const ENDED_BID_LABELS = {
  rejected: 'Bid rejected',
  failed: 'Bid failed',
  cancelled: 'Bid cancelled',
};

const ENDED_ORDER_LABELS = {
  rejected: 'Order rejected',
  failed: 'Payment failed',
  cancelled: 'Order cancelled',
};

function bidStatus({ ended, bid }: BondOrder, now: number): string {
  if (ended) return ENDED_BID_LABELS[ended];
  const issue = publicIssues(now).find(({ product }) => product === bid?.issue);
  return issue && issue.closes < now ? 'Bid alloted' : 'Bid pending';
}

function orderStatus(order: BondOrder, now: number): string {
  if (order.ended) return ENDED_ORDER_LABELS[order.ended];
  if (isSettled(order, now)) return 'Order processed';
  // A bank transfer is not received immediately.
  const isReceived = order.paidAt !== undefined && order.paymentType !== 'neft';
  return isReceived ? 'Payment received' : 'Order initiated';
}

/** A user's orders for an asset, or bids for an issue, newest first. */
export const timelineOf = (
  orders: readonly BondOrder[],
  asset: string,
  now = Date.now(),
): TransactionRecord[] =>
  orders
    .filter(({ product, bid }) => asset === 'default' || asset === (bid?.issue ?? product))
    .toReversed()
    .map((order) => ({
      orderId: order.orderId,
      product: order.product,
      productType: order.productType,
      timeStamp: new Date(order.createdAt).toISOString(),
      type: 'purchase',
      status: order.bid ? bidStatus(order, now) : orderStatus(order, now),
      amountBreakup: { amount: order.amount, units: order.units },
      applicationNo: order.bid?.applicationNo,
    }));

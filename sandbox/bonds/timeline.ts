import type { TransactionRecord } from '@/api/bondRecords';
import { isSettled } from '../orders';
import { publicIssues } from './catalogue/issues';
import type { BondOrder } from './order';

const BID_ENDS = {
  rejected: 'Bid rejected',
  failed: 'Bid failed',
  cancelled: 'Bid cancelled',
};

const ORDER_ENDS = {
  rejected: 'Order rejected',
  failed: 'Payment failed',
  cancelled: 'Order cancelled',
};

function bidStatus({ ended, bid }: BondOrder, now: number): string {
  if (ended) return BID_ENDS[ended];
  const issue = publicIssues(now).find(({ product }) => product === bid?.issue);
  return issue && issue.closes < now ? 'Bid alloted' : 'Bid pending';
}

function orderStatus(order: BondOrder, now: number): string {
  if (order.ended) return ORDER_ENDS[order.ended];
  if (isSettled(order, now)) return 'Order processed';
  // A bank transfer takes its time.
  const isReceived = order.paidAt !== undefined && order.paymentType !== 'neft';
  return isReceived ? 'Payment received' : 'Order initiated';
}

/** Somebody's orders for an asset, or their bids for an issue, the newest first. */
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

import type { UnlistedTransaction } from '@/api/unlistedRecords';
import { usDate } from '../calendar';
import { memberOrders } from './orders';
import { type ShareOrder, settlementOf, statusOf, timelineOf } from './progress';

function transactionOf(order: ShareOrder): UnlistedTransaction {
  const { orderId, ISIN, displayName, amount, units, unitPrice, paymentType } = order;
  return {
    ...{ orderId, ISIN, displayName, amount, units, unitPrice, paymentType },
    createdAt: new Date(order.createdAt).toISOString(),
    txnType: 'purchase',
    status: statusOf(order),
    amountBreakup: { userAmount: amount },
    benefits: { total: { userAmount: amount } },
    estimatedSettlementDate: usDate(settlementOf(order)),
    adminRemark: order.ended === 'rejected' ? order.rejectionReason : undefined,
    timeline: timelineOf(order),
    basketTxns: memberOrders(order).map(transactionOf),
  };
}

/** Newest first. */
export const transactionsOf = (orders: readonly ShareOrder[]): UnlistedTransaction[] =>
  [...orders].sort((a, b) => b.createdAt - a.createdAt).map(transactionOf);

import type { UnlistedTimelineStep } from '@/api/unlistedRecords';
import { isSettled, type Order } from '../orders';
import { addWorkingDays } from './days';

export interface ShareOrder extends Order {
  unitPrice: number;
  /** Settlement time shown to the user, counted from the payment. */
  workingDays: number;
  /** The constituents, for a basket order. */
  constituents?: Pick<Order, 'product' | 'ISIN' | 'displayName' | 'units' | 'amount'>[];
  /** The gateway's order id, set once a payment method is chosen. */
  gatewayOrderId?: string;
  /** When the bank transfer will arrive. */
  transferDue?: number;
  /** If set, the order is rejected with this reason after payment. */
  rejectionReason?: string;
}

// Days in production. See also `isSettled`.
const PROCESSING_MS = 15_000;
const REFUND_MS = 45_000;

const isProcessed = ({ paidAt }: ShareOrder, now: number) =>
  paidAt !== undefined && now - paidAt >= PROCESSING_MS;

const isRefunded = ({ ended, paidAt }: ShareOrder, now: number) =>
  ended === 'rejected' && paidAt !== undefined && now - paidAt >= REFUND_MS;

export const isUnpaid = ({ paidAt, ended }: ShareOrder): boolean => !ended && paidAt === undefined;

/** Applies the time-based transitions that have fallen due. */
export function advance(order: ShareOrder, now = Date.now()): void {
  const { transferDue, rejectionReason } = order;
  if (transferDue !== undefined && transferDue <= now && isUnpaid(order))
    order.paidAt = transferDue;
  if (rejectionReason && !order.ended && isProcessed(order, now)) order.ended = 'rejected';
}

/** The expected settlement time. */
export const settlementOf = ({ paidAt, createdAt, workingDays }: ShareOrder): number =>
  addWorkingDays(paidAt ?? createdAt, workingDays);

/** The steps of an order, up to the one at which it ended. */
export function timelineOf(order: ShareOrder, now = Date.now()) {
  const { createdAt, paidAt, ended } = order;
  const settled = Math.min(now, settlementOf(order));
  const processed = Math.min(settled, addWorkingDays(paidAt ?? createdAt, 1));
  const steps: [key: string, title: string, doneAt: number | undefined][] = [
    ['orderCreated', 'Order Created', createdAt],
    ['paymentReceived', 'Payment Received', paidAt],
    [
      'orderProcessed',
      'Order Processed',
      !ended && isProcessed(order, now) ? processed : undefined,
    ],
    ['orderSettled', 'Order Settled', isSettled(order, now) ? settled : undefined],
  ];
  const timeline: Record<string, UnlistedTimelineStep> = {};
  let nextStatus: UnlistedTimelineStep['status'] = ended ? 'failed' : 'inProgress';
  for (const [key, title, doneAt] of steps) {
    if (doneAt !== undefined) {
      timeline[key] = { title, status: 'success', timestamp: new Date(doneAt).toISOString() };
      continue;
    }
    timeline[key] = { title, status: nextStatus };
    if (ended) break;
    nextStatus = 'pending';
  }
  if (ended === 'rejected') {
    const status = isRefunded(order, now) ? 'success' : 'inProgress';
    timeline.refundProcessed = { title: 'Refund Processed', status };
  }
  return timeline;
}

/** The status text shown to the user. */
export function statusOf(order: ShareOrder, now = Date.now()): string {
  if (order.ended === 'rejected' && !isRefunded(order, now)) return 'Order Rejected';
  if (order.ended && order.ended !== 'rejected') return 'Order Failed';
  const done = Object.values(timelineOf(order, now)).filter(({ status }) => status === 'success');
  return done.at(-1)?.title ?? '';
}

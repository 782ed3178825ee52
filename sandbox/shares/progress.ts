import type { UnlistedTimelineStep } from '@/api/unlistedRecords';
import { isSettled, type Order } from '../orders';
import { addWorkingDays } from './days';

export interface ShareOrder extends Order {
  unitPrice: number;
  /** From the payment to the shares, as the user is told. */
  workingDays: number;
  /** What it buys, if it is for a basket. */
  parts?: Pick<Order, 'product' | 'ISIN' | 'displayName' | 'units' | 'amount'>[];
  /** The payment gateway's name for it, once the way of payment is chosen. */
  gatewayOrderId?: string;
  /** When the money of a bank transfer will be here. */
  transferDue?: number;
  /** Why it will be turned down after the payment. */
  objection?: string;
}

// Days outside, seconds here: see `isSettled`, too.
const PROCESSING = 15_000;
const REFUND = 45_000;

const isProcessed = ({ paidAt }: ShareOrder, now: number) =>
  paidAt !== undefined && now - paidAt >= PROCESSING;

const isRefunded = ({ ended, paidAt }: ShareOrder, now: number) =>
  ended === 'rejected' && paidAt !== undefined && now - paidAt >= REFUND;

export const isUnpaid = ({ paidAt, ended }: ShareOrder): boolean => !ended && paidAt === undefined;

/** Brings an order up to date with what has happened by itself since somebody last looked. */
export function advance(order: ShareOrder, now = Date.now()): void {
  const { transferDue, objection } = order;
  if (transferDue !== undefined && transferDue <= now && isUnpaid(order))
    order.paidAt = transferDue;
  if (objection && !order.ended && isProcessed(order, now)) order.ended = 'rejected';
}

/** When the shares are expected. */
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
  let waiting: UnlistedTimelineStep['status'] = ended ? 'failed' : 'inProgress';
  for (const [key, title, doneAt] of steps) {
    if (doneAt !== undefined) {
      timeline[key] = { title, status: 'success', timestamp: new Date(doneAt).toISOString() };
      continue;
    }
    timeline[key] = { title, status: waiting };
    if (ended) break;
    waiting = 'pending';
  }
  if (ended === 'rejected') {
    const status = isRefunded(order, now) ? 'success' : 'inProgress';
    timeline.refundProcessed = { title: 'Refund Processed', status };
  }
  return timeline;
}

/** Where an order stands, in the words that users read. */
export function statusOf(order: ShareOrder, now = Date.now()): string {
  if (order.ended === 'rejected' && !isRefunded(order, now)) return 'Order Rejected';
  if (order.ended && order.ended !== 'rejected') return 'Order Failed';
  const done = Object.values(timelineOf(order, now)).filter(({ status }) => status === 'success');
  return done.at(-1)?.title ?? '';
}

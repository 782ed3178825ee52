import { useSyncExternalStore } from 'react';
import { BondsService } from '@/api/BondsService';
import type { AssetRecord } from '@/api/bondRecords';
import { HttpError, isRefusal } from '@/http/HttpError';
import { productHeader } from '@/http/productHost';
import { requireSuccess } from '@/http/requireSuccess';
import { createJournal, DAY_MS } from '@/services/journal/createJournal';
import type { Entry } from '@/services/journal/entries';
import type { AssetOrders } from '@/services/payments/assetOrders';
import { orderedAmong } from '@/services/payments/orderedOn';
import { hasFact, standingOf } from '@/services/payments/payment';
import { paymentQuestion } from '@/services/payments/question';
import { formatRupees } from '@/utils/money';
import { type BondEvent, type BondOrder, nextBondOrder } from './bondOrder';
import { amountOf } from './standing';

const FALLBACK = 'Something went wrong';

async function chooseTransfer({ product, order, explainsRefusal }: BondOrder): Promise<undefined> {
  const request = BondsService.updatePaymentOrder({
    headers: productHeader(product),
    data: { updatedOrder: { paymentType: 'NEFT' }, orderId: order?.orderId ?? '' },
  });
  try {
    await requireSuccess(request, { fallback: FALLBACK });
  } catch (error) {
    throw isRefusal(error) && !explainsRefusal
      ? new HttpError('refused', undefined, FALLBACK)
      : error;
  }
}

async function fetchStatus({ product, order }: BondOrder): Promise<string | undefined> {
  const { data = [] } = await requireSuccess(BondsService.getTimeline({ product }));
  return data.find(({ orderId }) => orderId === order?.orderId)?.status;
}

/** How long a record is kept after its last change. */
function maxAgeOf(record: BondOrder): number {
  // Holidays can hold up a bank transfer, and a host its list. A payment that is never confirmed must
  // not block others.
  const isConfirmed = standingOf(record, Date.now()) !== 'unconfirmed';
  return isConfirmed && hasFact(record, 'transferAwaited', 'received') ? 7 * DAY_MS : DAY_MS;
}

function describe(record: BondOrder & Entry): string {
  const amount = amountOf(record);
  const detail = amount ? `Amount: ${formatRupees(amount)}.` : '';
  return orderedAmong(record, ordersOf(record.product), detail);
}

/** The orders of bonds and debentures. */
export const bondOrders = createJournal<BondOrder, BondEvent>({
  kind: 'bondOrder',
  maxAgeOf,
  next: nextBondOrder,
  question: (record) =>
    record.stage === 'payable'
      ? paymentQuestion(record, {
          report: (data) => BondsService.sendRazorpayPayload({ product: record.product, data }),
          fetchStatus: () => fetchStatus(record),
          chooseTransfer: () => chooseTransfer(record),
        })
      : undefined,
  detail: describe,
});

/** The signed-in user's orders of a bond or a debenture, the newest last. */
export const ordersOf = (product: string): (BondOrder & Entry)[] =>
  bondOrders.list().filter((record) => record.product === product);

/**
 * Writes down that an order from another phone awaits its transfer. Beside a newer order, its host's list doesn't tell
 * that any more.
 */
export function keepTransfers(
  { product, displayName = product }: Pick<AssetRecord, 'product' | 'displayName'>,
  { orders }: AssetOrders,
): void {
  for (const { standing, record, listed } of orders) {
    if (standing !== 'transfer' || record || !listed?.orderId) continue;
    const { orderId, amount: userAmount, orderedAt = '' } = listed;
    const facts = [{ type: 'transferAwaited', at: Date.now() } as const];
    const order = { orderId, amountBreakup: { userAmount } };
    const known = { stage: 'payable', product, name: displayName, order, facts } as const;
    bondOrders.adopt(known, Date.parse(orderedAt) || Date.now());
  }
}

/** What this phone knows of an order in the host's list. */
export const useOrderRecord = (orderId?: string) =>
  useSyncExternalStore(bondOrders.onChange, () =>
    bondOrders.list().find(({ order }) => orderId && order?.orderId === orderId),
  );

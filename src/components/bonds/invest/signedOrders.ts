import dayjs from 'dayjs';
import { createJournal, DAY_MS, type Entry } from '@/services/journal';
import type { Order } from './investStep';

interface Signing {
  product: string;
  order: Order;
  /** Where the signing page has led. Absent once the host has confirmed the signature. */
  returnUrl?: string;
  /** Absent until the user has chosen a transfer, or has paid at the checkout. */
  paidBy?: 'transfer' | 'checkout';
}

export type SignedOrder = Entry & Signing;

/** Holidays can hold up a bank transfer. */
const journal = createJournal<Signing>('signedBondOrder', 7 * DAY_MS);

const findOrder = (orderId: string) =>
  journal.list().find(({ order }) => order.orderId === orderId);

export const onSignedOrdersChange = journal.onChange;

/** Call this as soon as the signing page has ended, so that the order isn't lost with the page. */
export const keepSignedOrder = (signing: Signing): Promise<SignedOrder> => journal.add(signing);

/** It replaces those that the user signed earlier for the same asset and left. */
export async function confirmSignedOrder(signed: SignedOrder, order: Order): Promise<void> {
  await journal.update(signed.id, { order, returnUrl: undefined });
  const replaced = journal
    .list()
    .filter(
      ({ product, paidBy, startedAt }) =>
        product === signed.product && !paidBy && startedAt < signed.startedAt,
    );
  for (const { id } of replaced) await journal.remove(id);
}

/** The order can't be paid any more. */
export async function forgetSignedOrder(orderId: string): Promise<void> {
  const signed = findOrder(orderId);
  if (signed) await journal.remove(signed.id);
}

export async function keepPaymentWay(
  orderId: string,
  paidBy: SignedOrder['paidBy'],
): Promise<void> {
  const signed = findOrder(orderId);
  if (signed) await journal.update(signed.id, { paidBy });
}

/** Unknown for an order of another phone. */
export const paymentWayOf = (orderId: string) => findOrder(orderId)?.paidBy;

/** The asset's order that the user signed but didn't pay. Prices hold for a day. */
export const findPayableOrder = (product: string): SignedOrder | undefined =>
  journal
    .list()
    .findLast(
      (signed) =>
        signed.product === product &&
        !signed.paidBy &&
        dayjs(signed.startedAt).isSame(dayjs(), 'day'),
    );

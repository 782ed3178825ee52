import dayjs from 'dayjs';
import { createJournal, DAY_MS, type Entry } from '@/services/journal';
import type { Order } from './investStep';

interface Signing {
  product: string;
  order: Order;
  /** Where the signing page has led. Absent once the host has confirmed the signature. */
  returnUrl?: string;
  /** The user has chosen to pay by bank transfer, and has to find the account again. */
  isByTransfer?: boolean;
}

export type SignedOrder = Entry & Signing;

/** Holidays can hold up a bank transfer. */
const journal = createJournal<Signing>('signedBondOrder', 7 * DAY_MS);

const findOrder = (orderId: string) =>
  journal.list().find(({ order }) => order.orderId === orderId);

export const onSignedOrdersChange = journal.onChange;

/** Call this as soon as the signing page has ended, so that the order isn't lost with the page. */
export const keepSignedOrder = (signing: Signing): Promise<SignedOrder> => journal.add(signing);

/** The user now pays this order. It replaces those that they signed for the same asset and left. */
export async function confirmSignedOrder({ id, product }: SignedOrder, order: Order) {
  await journal.update(id, { order, returnUrl: undefined });
  const left = journal.list().filter((each) => each.product === product && !each.isByTransfer);
  for (const each of left) if (each.id !== id) await journal.remove(each.id);
}

/** The order is paid, or can't be any more. */
export async function forgetSignedOrder(orderId: string): Promise<void> {
  const signed = findOrder(orderId);
  if (signed) await journal.remove(signed.id);
}

export async function awaitTransfer(orderId: string): Promise<void> {
  const signed = findOrder(orderId);
  if (signed) await journal.update(signed.id, { isByTransfer: true });
}

export const isPaidByTransfer = (orderId: string): boolean =>
  findOrder(orderId)?.isByTransfer === true;

/** The asset's order that the user signed but didn't pay. Prices hold for a day. */
export const findPayableOrder = (product: string): SignedOrder | undefined =>
  journal
    .list()
    .findLast(
      (signed) =>
        signed.product === product &&
        !signed.isByTransfer &&
        dayjs(signed.startedAt).isSame(dayjs(), 'day'),
    );

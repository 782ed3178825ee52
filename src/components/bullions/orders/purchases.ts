import { BullionsService } from '@/api/BullionsService';
import type { PartnerId } from '@/api/bullionRecords';
import { watchSignOut } from '@/http/signOutWatch';
import { askUntilKnown } from '@/services/askUntilKnown';
import { createJournal, type Entry } from '@/services/oldJournal';
import { reloadHoldings } from '@/store/bullions/holdings';
import { store } from '@/store/store';
import { paymentResult } from './paymentResult';
import { tellResult } from './tellResult';

interface PurchaseOrder {
  orderId: PartnerId;
  productCode: string;
  productName: string;
  grams?: number;
  /** The user says that they didn't pay. It may turn out otherwise. */
  isDenied?: boolean;
}

export type Purchase = PurchaseOrder & Entry;

/** From before the checkout opens until the user has been told how the payment has ended. */
const journal = createJournal<PurchaseOrder>('bullionPurchase');

const unsettled = () => journal.list().filter(({ isDenied }) => !isDenied);

/** Other statuses than these may still change. */
const FINAL_STATUSES = ['SUCCESS', 'FAILED'];

async function fetchVerdict({ orderId }: Purchase) {
  const { data } = await BullionsService.getPaymentStatus({ orderId });
  return FINAL_STATUSES.includes(data.data?.payment_status ?? '') ? data : undefined;
}

/** By the id of the purchase, whether its follower's user has signed out since. */
const followers = new Map<string, () => boolean>();
/** The ids of purchases of which the user has heard that they succeeded. */
const confirmed = new Set<string>();

/** Asks for the status of a payment until it is final, and tells the user. Never rejects. */
async function follow(purchase: Purchase, tell = tellResult): Promise<void> {
  if (followers.get(purchase.id)?.() === false) return;
  followers.set(purchase.id, watchSignOut());
  const response = await askUntilKnown(
    () => journal.has(purchase.id),
    () => fetchVerdict(purchase),
  );
  if (!response) return;
  const isDenied = !unsettled().some(({ id }) => id === purchase.id);
  const { result } = paymentResult(response, { ...purchase, checkout: 'notPaid' });
  const isSuccess = result.status === 'success';
  if (isSuccess) confirmed.add(purchase.id);
  await journal.remove(purchase.id);
  void store.dispatch(reloadHoldings());
  if (isSuccess || !isDenied) void tell(result);
}

export const purchases = {
  add: journal.add,
  remove: journal.remove,
  /** The user says that a payment was not made. The partner is asked all the same. */
  deny: ({ id }: Purchase) => journal.update(id, { isDenied: true }),
  follow,
  /** Whether the user has already heard that it succeeded. */
  isConfirmed: ({ id }: Purchase): boolean => confirmed.has(id),
  list: journal.list,
  /** Without those that the user has denied. */
  unsettled,
  onChange: journal.onChange,
};

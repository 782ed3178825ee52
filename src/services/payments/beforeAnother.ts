import { watchSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { askUser } from '../askUser';
import type { Entry } from '../journal/entries';
import { type AssetOrder, isByTransfer, judgeOrder } from './assetOrders';
import { showUnconfirmedAlert } from './messages';
import { orderedOn } from './orderedOn';
import { hasFact, isApproved, isDenialInDoubt, mayBeOnItsWay, type Payment } from './payment';

// Before another purchase of the same, or another way to pay for it: whoever goes on while money is on its way would
// pay twice.

type Own = Payment & Entry;

interface Payments {
  find(id: string): Payment | undefined;
  ask(id: string): Promise<unknown>;
  receive(id: string, event: { type: 'denied' | 'approved' }): Promise<unknown>;
}

/** Newest first. */
type Orders = readonly Pick<AssetOrder, 'standing' | 'record'>[];

/** For a product whose host lists no orders. */
export const ordersIn = (records: readonly Own[]): Orders =>
  records.map((record) => ({ standing: judgeOrder(record), record })).reverse();

/** The records of those whose money may be on its way. */
const findOpen = (orders: Orders): Own[] =>
  orders.flatMap(({ standing, record }) => {
    const isKnown = standing === 'paid' || standing === 'rejected';
    return record && !isKnown && mayBeOnItsWay(record) ? record : [];
  });

/** Whether their host has to be asked before another purchase. */
export const hasOpenPayment = (orders: Orders): boolean => findOpen(orders).length > 0;

const hasArrived = (journal: Payments, { id }: Own): boolean =>
  hasFact(journal.find(id) ?? { facts: [] }, 'received', 'rejected');

/** Asks the host. Resolves with whether a payment has turned out to be made, of which the user is being told. */
export async function checkArrival(journal: Payments, orders: Orders): Promise<boolean> {
  const open = findOpen(orders);
  await Promise.all(orders.map(({ record }) => record && journal.ask(record.id)));
  return open.some((record) => hasArrived(journal, record));
}

/** Asks the user about what stands against another purchase. Resolves with whether it may begin. */
export async function confirmAnother(journal: Payments, orders: Orders): Promise<boolean> {
  if (orders.some(({ standing }) => standing === 'unconfirmed')) {
    showUnconfirmedAlert();
    return false;
  }
  // Who has tried to pay another order beside a transfer was asked about that then.
  const wasAsked = hasOpenPayment(orders.filter((order) => !isByTransfer(order)));
  if (orders.some(isByTransfer) && !wasAsked && !(await confirmBesideTransfer())) return false;
  const hasSignedOut = watchSignOut();
  if (await confirmUnpaid(journal, findOpen(orders))) return true;
  return !hasSignedOut() && confirmBesidePayment();
}

/** The same after the host has answered. `findOrders` is called for each of the two questions. */
export async function askBeforeAnother(
  journal: Payments,
  findOrders: () => Orders,
): Promise<boolean> {
  const hasSignedOut = watchSignOut();
  if (await checkArrival(journal, findOrders())) return false;
  return !hasSignedOut() && confirmAnother(journal, findOrders());
}

/**
 * Resolves with whether an order may be paid by bank transfer. The gateway takes its payment once, but nothing stops
 * a transfer beside that.
 */
export async function askBeforeTransfer(journal: Payments, record: Own): Promise<boolean> {
  const hasSignedOut = watchSignOut();
  if (!mayBeOnItsWay(record) && !isDenialInDoubt(record)) return true;
  await journal.ask(record.id);
  if (hasArrived(journal, record) || hasSignedOut()) return false;
  const isUnpaid = await confirmUnpaid(journal, [record], BEFORE_TRANSFER);
  if (!isUnpaid && !hasSignedOut())
    showAlert(ON_ITS_WAY, 'Please do not pay for this order again.');
  return isUnpaid;
}

/** Resolves with whether the user is sure that none of them was paid. Who has said otherwise isn't asked again. */
async function confirmUnpaid(
  journal: Payments,
  records: readonly Own[],
  { title, risk } = BEFORE_ORDER,
): Promise<boolean> {
  const [last] = records;
  if (!last) return true;
  if (records.some(isApproved)) return false;
  const hasSignedOut = watchSignOut();
  const isUnpaid = await askUser(
    title(last),
    `${orderedOn(last.startedAt)}If you have approved the payment for ${last.name} in your bank's or UPI app, or the amount has left your account, ${risk}`,
    { yes: 'No, I did not', no: 'Yes, I did' },
  );
  if (hasSignedOut()) return false;
  if (isUnpaid) for (const { id } of records) await journal.receive(id, { type: 'denied' });
  else await journal.receive(last.id, { type: 'approved' });
  return isUnpaid;
}

const BEFORE_ORDER = {
  // Something else may have been paid since, and an earlier order of the same before.
  title: ({ name }: Own) => `Did you pay for your last order of ${name}?`,
  risk: 'it is on its way, and you would pay twice.',
};
const BEFORE_TRANSFER = {
  title: () => 'Did you pay online?',
  risk: 'please do not transfer it as well.',
};

const ON_ITS_WAY = 'Your payment may be on its way';
const CHOICES = { yes: 'Order again', no: 'Not now' };

const confirmBesidePayment = () =>
  askUser(ON_ITS_WAY, 'If you order again, you pay for both.', { ...CHOICES, isRisky: true });

const confirmBesideTransfer = () =>
  askUser(
    'You have ordered by bank transfer',
    'This would be another order. If you no longer want the earlier one, please do not send its amount.',
    CHOICES,
  );

/** The user may have sent the money already, and would pay twice. Resolves with whether to go on. */
export const confirmSwitchFromTransfer = () =>
  askUser(
    'You have chosen a bank transfer',
    'If you have sent the money already, please do not pay again. Your order is placed once it arrives.',
    { yes: 'Pay online', no: 'Keep transfer' },
  );

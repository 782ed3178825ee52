import { watchSignOut } from '@/http/signOutWatch';
import { askUser } from '../askUser';
import type { Entry } from '../journal/entries';
import { orderedOn } from './orderedOn';
import { hasFact, mayBeApproved, type Payment } from './payment';

// Before another order of the same asset: a payment that was approved in the bank's or UPI app may arrive
// although its checkout was closed, and whoever orders again would pay twice.

type Own = Payment & Entry;

interface Payments {
  find(id: string): Payment | undefined;
  ask(id: string): Promise<unknown>;
  receive(id: string, event: { type: 'deny' | 'approve' }): Promise<unknown>;
}

const findApprovable = (payments: readonly Own[]) =>
  payments.filter((payment) => mayBeApproved(payment));

/** Asks the host. Resolves with whether one of the payments has turned out to be made. */
export async function hasLastArrived(
  journal: Payments,
  payments: readonly Own[],
): Promise<boolean> {
  const asked = findApprovable(payments);
  await Promise.all(asked.map(({ id }) => journal.ask(id)));
  return asked.some(({ id }) => hasFact(journal.find(id) ?? { facts: [] }, 'received', 'rejected'));
}

/** Asks the user, once for each payment. Resolves with whether to place another order. */
export async function confirmNotApproved(
  journal: Payments,
  payments: readonly Own[],
): Promise<boolean> {
  const asked = findApprovable(payments);
  const last = asked.at(-1);
  if (!last) return true;
  const hasSignedOut = watchSignOut();
  const isUnpaid = await askUser(
    'Did you approve your last payment?',
    `${orderedOn(last.startedAt)}Its checkout has ended without a payment. If you have approved the payment for ${last.name} in your bank's or UPI app, it is on its way, and you would pay twice.`,
    { yes: 'No, I did not', no: 'Yes, I did' },
  );
  if (hasSignedOut()) return false;
  for (const { id } of asked) await journal.receive(id, { type: isUnpaid ? 'deny' : 'approve' });
  return isUnpaid;
}

/** Asks the host, and then the user. Resolves with whether the same may be paid in another way. */
export const isLastUnpaid = async (journal: Payments, payments: readonly Own[]): Promise<boolean> =>
  !(await hasLastArrived(journal, payments)) && (await confirmNotApproved(journal, payments));

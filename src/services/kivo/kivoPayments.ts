import { reportKivoPayment } from '@/api/kivoCallback';
import { createJournal, DAY_MS } from '../journal/createJournal';
import { standingOf } from '../payments/payment';
import { paymentQuestion } from '../payments/question';
import { type KivoEvent, type KivoPayment, nextKivoPayment } from './kivoPayment';

const isUnconfirmed = (record: KivoPayment) => standingOf(record, Date.now()) === 'unconfirmed';

/** The payments of the sister platform's orders. */
export const kivoPayments = createJournal<KivoPayment, KivoEvent>({
  kind: 'kivoPayment',
  // By then the platform's page shows what is paid. No clock is wrong by more.
  maxAgeOf: () => 2 * DAY_MS,
  next: nextKivoPayment,
  question: (record) =>
    paymentQuestion(record, { report: (body) => reportKivoPayment(record.callback, body) }),
});

/** After this, news of the earlier orders for an investment isn't taken for news of its newest one. */
export async function overtakeEarlier({ orderId, callback }: KivoPayment): Promise<void> {
  const others = kivoPayments
    .list()
    .filter(
      (other) => other.callback.assetCode === callback.assetCode && other.orderId !== orderId,
    );
  for (const { id } of others) await kivoPayments.receive(id, { type: 'overtake' });
}

/** For when the sister platform has just signed the user in: it refuses reports before that. */
export function reportKivoPayments(): void {
  for (const { id } of kivoPayments.list()) void kivoPayments.ask(id);
}

/** A page that loaded before the confirmation still offers to take that payment. */
export function onKivoPaymentSettled(listener: () => void): () => void {
  const countPaid = () => kivoPayments.list().filter(isUnconfirmed).length;
  let count = countPaid();
  return kivoPayments.onChange(() => {
    const previous = count;
    count = countPaid();
    if (count < previous) listener();
  });
}

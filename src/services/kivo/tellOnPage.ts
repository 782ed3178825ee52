import { tellUser } from '../askUser';
import type { Message } from '../journal/createTeller';
import { watchPlace } from '../watchPlace';
import { kivoPayments } from './kivoPayments';

/**
 * Tells the news of a payment in alerts, for as long as the user stays on the page and `work` goes on.
 * After that it is told in toasts, which name the order.
 */
export async function tellOnPage(
  id: string,
  work: () => Promise<void>,
  toAlert = ({ onPage }: Message): Message['onPage'] => onPage,
): Promise<void> {
  const isOnPage = watchPlace();
  const stop = kivoPayments.present(id, (_, message) => {
    const alert = isOnPage() ? toAlert(message) : undefined;
    return alert && tellUser(...alert);
  });
  await work();
  stop();
}

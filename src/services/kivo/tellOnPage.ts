import { tellUser } from '../askUser';
import { watchPlace } from '../watchPlace';
import { kivoPayments } from './kivoPayments';

let stopTelling = () => {};

/** From now on the news of the last payment is told in toasts: it must not lie over the next one. */
export const putAside = () => stopTelling();

/** Tells the news of a payment in alerts, for as long as `work` goes on and the user stays on the page. */
export async function tellOnPage(id: string, work: () => Promise<void>): Promise<void> {
  const isOnPage = watchPlace();
  const stop = kivoPayments.present(id, (_, { onPage }) =>
    onPage && isOnPage() ? tellUser(...onPage) : undefined,
  );
  stopTelling = stop;
  await work();
  stop();
}

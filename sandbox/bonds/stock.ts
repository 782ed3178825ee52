import { dayOf } from '../calendar';
import type { Sandbox } from '../state';
import type { Offer } from './catalogue/offer';
import { bondOrdersOf } from './orders';

/** Units still available today, after today's purchases by all users. */
export function unitsLeft({ people }: Sandbox, { product, category, forSale }: Offer): number {
  if (category !== 'live') return 0;
  const today = dayOf(Date.now());
  const bought = people
    .flatMap((person) => bondOrdersOf(person))
    .filter(
      ({ paidAt = 0, ended, ...order }) => order.product === product && paidAt >= today && !ended,
    );
  return Math.max(0, forSale - bought.reduce((sum, { units }) => sum + units, 0));
}

import type { Failure } from './judge';
import { live, type Outcome } from './live';
import type { Product } from './product';

/** The same for all lives in which the same goes wrong. */
export const kindOf = ({ rule, text }: Failure) =>
  `${rule}: ${text.replace(/\b(PVM|BLN|order_|pay_)\w+/g, '…')}`;

/** Leaves out steps, first many and then single ones, for as long as the same goes wrong. */
export async function shrink(
  product: Product,
  found: Outcome & { failure: Failure },
  isLate: () => boolean,
): Promise<Outcome> {
  let best: Outcome = found;
  let size = Math.ceil(found.steps.length / 2);
  while (size >= 1) {
    const count = best.steps.length;
    for (let at = count - size; at > -size && !isLate(); at -= size) {
      const steps = best.steps.filter((_, index) => index < at || index >= at + size);
      const outcome = await live(product, steps);
      if (outcome.failure && kindOf(outcome.failure) === kindOf(found.failure)) best = outcome;
    }
    if (isLate()) break;
    // Without the last step that went, others may have become needless.
    const isSmaller = best.steps.length < count;
    if (size > 1 || !isSmaller) size = size > 1 ? Math.ceil(size / 2) : 0;
  }
  return best;
}

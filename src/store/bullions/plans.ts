/*
 * Turns a flat list of plans into one list per product. Sorting comes before grouping, so each
 * group inherits the display order.
 */
import type { BullionSubscriptionPlan } from '@/api/bullionRecords';

const priority = ({ display_priority }: BullionSubscriptionPlan) =>
  display_priority ?? Number.POSITIVE_INFINITY;

/** Groups the active plans by product id, in display order. */
export function plansByProduct(
  plans: readonly BullionSubscriptionPlan[],
): Record<string, BullionSubscriptionPlan[]> {
  // Two plans without a priority give Infinity - Infinity, which is NaN; `|| 0` makes that a tie,
  // so they keep their given order.
  const active = plans
    .filter(({ is_active }) => is_active === true)
    .sort((a, b) => priority(a) - priority(b) || 0);
  const byProduct = new Map<string, BullionSubscriptionPlan[]>();
  for (const plan of active) {
    const productId = String(plan.product_id);
    byProduct.set(productId, [...(byProduct.get(productId) ?? []), plan]);
  }
  return Object.fromEntries(byProduct);
}

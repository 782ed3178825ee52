import type { BullionSubscriptionPlan } from '@/api/bullionRecords';

const place = ({ display_priority }: BullionSubscriptionPlan) =>
  display_priority ?? Number.POSITIVE_INFINITY;

/** The plans on offer by product id, each product's in the order in which they are shown. */
export function plansByProduct(
  plans: readonly BullionSubscriptionPlan[],
): Record<string, BullionSubscriptionPlan[]> {
  const offered = plans
    .filter(({ is_active }) => is_active === true)
    .sort((one, other) => place(one) - place(other) || 0);
  const byProduct = new Map<string, BullionSubscriptionPlan[]>();
  for (const plan of offered) {
    const productId = String(plan.product_id);
    byProduct.set(productId, [...(byProduct.get(productId) ?? []), plan]);
  }
  return Object.fromEntries(byProduct);
}

import { isSettled, newOrderId, type Order } from '../../sandbox/orders';
import type { Person } from '../../sandbox/people';

/** What the user does with the orders of `product` on another phone. */
export function otherPhone(ordersOf: (person: Person) => Order[], product: string) {
  const findOwn = (person: Person) => ordersOf(person).filter((order) => order.product === product);
  function findPayable(person: Person): Order | undefined {
    const last = findOwn(person).at(-1);
    return last?.signedAt && !last.paidAt && !last.ended ? last : undefined;
  }
  return {
    pays(person: Person) {
      const order = findPayable(person);
      if (order) order.paidAt = Date.now();
    },
    /** Also one whose transfer is awaited, which the host of bonds counts as paid. */
    cancels(person: Person) {
      const last = findOwn(person).at(-1);
      const isAwaited = last?.paymentType === 'neft' && last.productType !== 'unlistedEquities';
      const order = isAwaited && !last.ended && !isSettled(last) ? last : findPayable(person);
      if (order) Object.assign(order, { ended: 'cancelled', paidAt: undefined });
    },
    /** It is like the last one, and paid at once. */
    buys(person: Person) {
      const last = findOwn(person).at(-1);
      if (!last) return;
      const now = Date.now();
      const times = { createdAt: now, signedAt: now, paidAt: now };
      const order = { ...last, ...times, orderId: newOrderId(), paymentType: undefined };
      ordersOf(person).push({ ...order, ended: undefined });
    },
  };
}

import type { Person } from '../../sandbox/people';
import type { Order, Product, Stage } from './product';

interface Options {
  product: Product;
  person: Person;
  hasPaid(gatewayOrderId: string): boolean;
  /** `isElsewhere`: the phone has no part in it. */
  onChange(order: Order, before: Stage | undefined, isElsewhere: boolean): void;
}

/** Follows what really becomes of the orders that are placed from now on. */
export function followOrders({ product, person, hasPaid, onChange }: Options) {
  const read = () => product.orders(person, hasPaid);
  const past = new Set(read().map(({ id }) => id));
  /**
   * The one to which something has happened last is the last one. With each change in which the app has no part, a
   * version begins: until it has caught up, it may know any of them.
   */
  let versions = [new Map<string, Order>()];
  const changed = () => versions.at(-1) ?? new Map<string, Order>();
  let ownId = '';
  /** Those that have been paid at some time. */
  const paid = new Set<string>();

  return {
    /**
     * Call it after every request: time alone changes no order in which the user takes part. Returns
     * whether something has changed.
     */
    update(isUnseen = false): boolean {
      let hasChanged = false;
      const all = read();
      for (const [index, order] of all.entries()) {
        const { id, stage } = order;
        const last = changed().get(id)?.stage;
        if (past.has(id) || last === stage) continue;
        const hasNewer = all.slice(index + 1).some((other) => changed().has(other.id));
        // A transfer or a signature that arrives late is no news of the user's.
        const isLate = stage === 'transferred' || (stage === 'signed' && hasNewer);
        if (isUnseen) versions.push(new Map(changed()));
        for (const orders of isUnseen ? [changed()] : versions) {
          if (!isLate) orders.delete(id);
          orders.set(id, order);
        }
        if (!isUnseen && !isLate) ownId = id;
        if (stage === 'paid') paid.add(id);
        onChange(order, last, isUnseen);
        hasChanged = true;
      }
      return hasChanged;
    },
    list: (): Order[] => [...changed().values()],
    /** Whether the user's bank account shows a payment for the last one. */
    isLastDebited: () => paid.has([...changed().keys()].at(-1) ?? ''),
    /** The last one in which this phone has taken part. */
    own: () => changed().get(ownId),
    /** What the app may know: it isn't told at once of what happens elsewhere. */
    versions: (): Order[][] => versions.map((orders) => [...orders.values()]),
    /** The app has had the time to learn everything. */
    catchUp() {
      versions = [changed()];
    },
  };
}

export type FollowedOrders = ReturnType<typeof followOrders>;

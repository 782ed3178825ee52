import { roundToPaise } from '../money';
import type { Person } from '../people';
import { stateFor } from '../state';
import { pastOrders } from './pastOrders';
import { advance, type ShareOrder } from './progress';

const ordersOf = stateFor(pastOrders);

/** As they stand now, oldest first. */
export function shareOrdersOf(person: Person): ShareOrder[] {
  const orders = ordersOf(person);
  for (const order of orders) advance(order);
  return orders;
}

/** Whether the next order of somebody is the first: what came to nothing doesn't count. */
export const isNewInvestor = (person: Person): boolean =>
  shareOrdersOf(person).every(({ ended }) => ended !== undefined);

/** An order for each company of a basket. */
export const memberOrders = ({ parts = [], ...order }: ShareOrder): ShareOrder[] =>
  parts.map((member, index) => ({
    ...order,
    ...member,
    orderId: `${order.orderId}-${index + 1}`,
    unitPrice: roundToPaise(member.amount / member.units),
  }));

/** What is bought of single companies: once it is paid, a basket's order comes apart. */
export const singleOrders = (orders: readonly ShareOrder[]): ShareOrder[] =>
  orders.flatMap((order) =>
    order.parts && order.paidAt !== undefined ? memberOrders(order) : [order],
  );

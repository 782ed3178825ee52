import { roundToPaise } from '../money';
import type { Person } from '../people';
import { stateFor } from '../state';
import { pastOrders } from './pastOrders';
import { advance, type ShareOrder } from './progress';

const ordersOf = stateFor(pastOrders);

/** The user's orders, brought up to date, oldest first. */
export function shareOrdersOf(person: Person): ShareOrder[] {
  const orders = ordersOf(person);
  for (const order of orders) advance(order);
  return orders;
}

/** True if the next order is the user's first; failed, rejected and cancelled ones don't count. */
export const isNewInvestor = (person: Person): boolean =>
  shareOrdersOf(person).every(({ ended }) => ended !== undefined);

/** Splits a basket order into one order per company. */
export const memberOrders = ({ constituents = [], ...order }: ShareOrder): ShareOrder[] =>
  constituents.map((member, index) => ({
    ...order,
    ...member,
    orderId: `${order.orderId}-${index + 1}`,
    unitPrice: roundToPaise(member.amount / member.units),
  }));

/** Replaces each paid basket order with its per-company orders. */
export const singleOrders = (orders: readonly ShareOrder[]): ShareOrder[] =>
  orders.flatMap((order) =>
    order.constituents && order.paidAt !== undefined ? memberOrders(order) : [order],
  );

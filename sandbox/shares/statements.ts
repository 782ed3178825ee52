import dayjs from 'dayjs';
import { DAY } from '../calendar';
import { singleOrders } from './orders';
import { type Position, positionsOf, returnsOf } from './portfolio';
import { type ShareOrder, statusOf } from './progress';
import { isBasket, type Security } from './securities';

/** A line of a statement: the text of each column. */
export type Row = Record<string, string>;

const money = (amount: number) =>
  amount.toLocaleString('en-IN', { style: 'currency', currency: 'INR' });

const count = (units: number) => units.toLocaleString('en-IN');

export const dateOf = (time: number): string => dayjs(time).format('D MMM YYYY');

function returnColumns(positions: readonly Position[]): Row {
  const { amountInvested, currentMTM, profitInAmount } = returnsOf(positions);
  return {
    Invested: money(amountInvested),
    Value: money(currentMTM),
    Gain: money(profitInAmount),
  };
}

const totalOf = (positions: readonly Position[]): Row[] =>
  positions.length === 0 ? [] : [{ Company: 'Total', ...returnColumns(positions) }];

/** Holdings at the end of the day that starts at `day`, at that day's prices. */
export function holdingRows(orders: readonly ShareOrder[], day: number, now = Date.now()): Row[] {
  const positions = positionsOf(singleOrders(orders), Math.min(now, day + DAY - 1));
  const rows = positions.map((position) => ({
    Company: position.security.name,
    ISIN: position.security.ISIN,
    Units: count(position.units),
    'Average cost': money(position.invested / position.units),
    Price: money(position.price),
    ...returnColumns([position]),
  }));
  return [...rows, ...totalOf(positions)];
}

/** Orders placed from day `first` to day `last`, inclusive. */
export const transactionRows = (
  orders: readonly ShareOrder[],
  first: number,
  last: number,
): Row[] =>
  singleOrders(orders)
    .filter(({ createdAt }) => createdAt >= first && createdAt < last + DAY)
    .map((order) => ({
      Company: order.displayName,
      ISIN: order.ISIN,
      Date: dateOf(order.createdAt),
      Order: order.orderId,
      Units: count(order.units),
      'Cost per unit': money(order.amount / order.units),
      Amount: money(order.amount),
      Status: statusOf(order),
    }));

function taxOn(security: Security, months: number): Row {
  const isListed = !isBasket(security) && security.more?.shareState === 'listed';
  const isLongTerm = months >= (isListed ? 12 : 24);
  const shortTermRate = isListed ? '20%' : 'Your income tax rate';
  return {
    'Months held': String(months),
    Term: isLongTerm ? 'Long-term' : 'Short-term',
    'Tax rate': isLongTerm ? '12.5%' : shortTermRate,
  };
}

/**
 * Taxable gains if everything were sold now. Each order is a lot of its own, since its holding
 * period determines the tax rate.
 */
export function taxRows(orders: readonly ShareOrder[], now = Date.now()): Row[] {
  const lots = singleOrders(orders).flatMap((order) =>
    positionsOf([order], now).map((position) => ({ position, boughtAt: order.createdAt })),
  );
  const rows = lots.map(({ position, boughtAt }) => ({
    Company: position.security.name,
    ISIN: position.security.ISIN,
    'Bought on': dateOf(boughtAt),
    Units: count(position.units),
    ...returnColumns([position]),
    ...taxOn(position.security, dayjs(now).diff(boughtAt, 'month')),
  }));
  return [...rows, ...totalOf(lots.map(({ position }) => position))];
}

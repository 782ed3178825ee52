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

type Term = 'Long-term' | 'Short-term';

const isListed = (security: Security): boolean =>
  !isBasket(security) && security.more?.shareState === 'listed';

/** Long-term begins on the day after the anniversary. */
const termOf = (security: Security, boughtAt: number, now: number): Term =>
  dayjs(boughtAt)
    .add(isListed(security) ? 12 : 24, 'month')
    .isBefore(now, 'day')
    ? 'Long-term'
    : 'Short-term';

function taxRate({ security, value, invested }: Position, term: Term): string {
  if (value <= invested) return '';
  if (term === 'Long-term') return isListed(security) ? '12.5% above ₹1.25 lakh' : '12.5%';
  return isListed(security) ? '20%' : 'Your income tax rate';
}

/**
 * Taxable gains if everything were sold now. Each order is a lot of its own, since its holding
 * period determines the tax rate. The terms are summed up apart: their gains and losses are too.
 */
export function taxRows(orders: readonly ShareOrder[], now = Date.now()): Row[] {
  const lots = singleOrders(orders).flatMap((order) =>
    positionsOf([order], now).map((position) => {
      const term = termOf(position.security, order.createdAt, now);
      return { position, term, boughtAt: order.createdAt };
    }),
  );
  const rows = lots.map(({ position, term, boughtAt }) => ({
    Company: position.security.name,
    ISIN: position.security.ISIN,
    'Bought on': dateOf(boughtAt),
    Units: count(position.units),
    ...returnColumns([position]),
    'Months held': String(dayjs(now).diff(boughtAt, 'month')),
    Term: term,
    'Tax rate': taxRate(position, term),
  }));
  const totals = (['Long-term', 'Short-term'] as const).flatMap((term) =>
    totalOf(lots.filter((lot) => lot.term === term).map(({ position }) => position)).map((row) => ({
      ...row,
      Term: term,
    })),
  );
  return [...rows, ...totals];
}

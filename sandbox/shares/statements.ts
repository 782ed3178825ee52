import { DAY, usDate } from '../calendar';
import { roundToPaise } from '../money';
import { isSettled } from '../orders';
import { singleOrders } from './orders';
import { positionsOf } from './portfolio';
import { type ShareOrder, statusOf } from './progress';
import { findSecurity, isBasket, priceOf } from './securities';

export type Row = Record<string, string | number>;

const sum = (rows: readonly Row[], column: string) =>
  roundToPaise(rows.reduce((total, row) => total + Number(row[column] ?? 0), 0));

/** Adds a last row with the sums of these columns. */
const withTotal = (rows: Row[], ...columns: string[]): Row[] =>
  rows.length === 0
    ? rows
    : [
        ...rows,
        {
          Company: 'Total',
          ...Object.fromEntries(columns.map((column) => [column, sum(rows, column)])),
        },
      ];

/** Holdings at the end of a day, at that day's prices. */
export function holdingRows(orders: readonly ShareOrder[], day: number): Row[] {
  const end = Math.min(Date.now(), day + DAY - 1);
  const rows = positionsOf(singleOrders(orders), end).map(
    ({ security, units, invested, price, value }) => ({
      Company: security.name,
      ISIN: security.ISIN,
      Units: units,
      'Average price': roundToPaise(invested / units),
      Invested: invested,
      [`Price on ${usDate(day)}`]: price,
      Value: value,
      Gain: roundToPaise(value - invested),
    }),
  );
  return withTotal(rows, 'Invested', 'Value', 'Gain');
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
      Date: usDate(order.createdAt),
      Order: order.orderId,
      Company: order.displayName,
      ISIN: order.ISIN,
      Units: order.units,
      'Price per unit': roundToPaise(order.unitPrice),
      Amount: order.amount,
      Status: statusOf(order),
    }));

/** Each order is one lot, whose holding period determines the tax rate. */
function taxOn(isListed: boolean, heldForMs: number) {
  const months = Math.floor(heldForMs / (DAY * 30.44));
  const isLongTerm = months >= (isListed ? 12 : 24);
  const shortTermRate = isListed ? '20%' : 'Your income tax rate';
  return {
    'Months held': months,
    Term: isLongTerm ? 'Long-term' : 'Short-term',
    'Tax rate': isLongTerm ? '12.5%' : shortTermRate,
  };
}

/** Taxable gains if everything were sold today. */
export function taxRows(orders: readonly ShareOrder[], now = Date.now()): Row[] {
  const lots = singleOrders(orders).filter((order) => isSettled(order, now));
  const rows = lots.map(({ ISIN, displayName, units, amount, createdAt }) => {
    const security = findSecurity(ISIN);
    const value = security ? roundToPaise(units * priceOf(security, now)) : 0;
    const isListed =
      security !== undefined && !isBasket(security) && security.more?.shareState === 'listed';
    return {
      Company: displayName,
      ISIN,
      Units: units,
      'Bought on': usDate(createdAt),
      Cost: amount,
      'Value today': value,
      Gain: roundToPaise(value - amount),
      ...taxOn(isListed, now - createdAt),
    };
  });
  return withTotal(rows, 'Cost', 'Value today', 'Gain');
}

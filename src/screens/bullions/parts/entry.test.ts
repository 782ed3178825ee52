import { type Quantity, readEntry } from './entry';

const LIMITS = { min: 10, max: 100_000 };
const RANGE = 'Amount should be between ₹10 and ₹100000';
const NO_WEIGHT = 'Please enter a valid quantity in grams';
const amount = (text: string): Quantity => ({ field: 'amount', text });
const gram = (text: string): Quantity => ({ field: 'gram', text });

test.each([
  [amount('10'), undefined, '10', '', ''],
  [amount('100000'), undefined, '100000', '', ''],
  [amount('9.99'), undefined, '9.99', '', RANGE],
  [amount('100000.01'), undefined, '100000.01', '', RANGE],
  [amount(''), undefined, '', '', RANGE],
  [amount('.'), undefined, '.', '', RANGE],
  [gram('0'), undefined, '', '0', NO_WEIGHT],
  [gram(''), undefined, '', '', NO_WEIGHT],
  [amount('500'), { amount: 500, grams: 0.0348 }, '500', '0.0348', ''],
  [amount('500'), { amount: 500, grams: 0 }, '500', '', RANGE],
  [gram('1'), { amount: 14358.2, grams: 1 }, '14358.2', '1', ''],
  [gram('10'), { amount: 143582, grams: 10 }, '', '10', RANGE],
  [gram('0.0001'), { amount: 1.44, grams: 0.0001 }, '', '0.0001', RANGE],
])('%j worth %j shows ₹%s and %s gm', (typed, conversion, rupees, grams, error) => {
  const entry = readEntry(typed, conversion, LIMITS);
  expect(entry).toEqual({ amount: rupees, gram: grams, error });
});

test.each([
  [gram('1.5'), undefined, ''],
  [gram('1.50001'), undefined, 'You can sell maximum 1.5 gm'],
  [amount('30000'), { amount: 30_000, grams: 2.2 }, 'You can sell maximum 1.5 gm'],
  [amount('300'), { amount: 300, grams: 0.02 }, ''],
])('of 1.5 gm, selling %j worth %j: "%s"', (typed, conversion, error) => {
  expect(readEntry(typed, conversion, { ...LIMITS, held: 1.5 }).error).toBe(error);
});

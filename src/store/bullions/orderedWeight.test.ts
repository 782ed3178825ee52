import { BullionsSlice, setOrderedWeight, setPortfolio } from './bullions';
import { heldWeight, lacksOrder, weightChange } from './orderedWeight';
import { initialState } from './state';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const show = (state: typeof initialState, total_quantity: number) =>
  BullionsSlice(state, setPortfolio({ XAU: { total_quantity } }));

function trade(state: typeof initialState, grams: number) {
  const weights = weightChange(state, 'XAU', grams);
  return BullionsSlice(state, setOrderedWeight({ productCode: 'XAU', weights }));
}

test.each([
  ['a first purchase is missing', 0, [0.1393], 0, 0.1393],
  ['it is shown, rounded', 0, [0.1393], 0.13927, 0.13927],
  ['everything has been sold', 8, [-8], 8, 0],
  ['a part has been sold', 8, [-1], 7, 7],
  ['two purchases are missing', 0, [1, 0.2], 0, 1.2],
  ['one of them is', 0, [1, 0.2], 1, 1.2],
  ['a SIP has bought more', 0, [0.2], 0.5, 0.5],
  ['another phone has sold the rest', 8, [0.1], 0.1, 0.1],
])('%s', (_, before, trades, shown, held) => {
  const state = show(trades.reduce(trade, show(initialState, before)), shown);
  expect(heldWeight(state, 'XAU')).toBe(held);
  expect(lacksOrder(state, state.portfolio)).toBe(held !== shown);
});

test('nobody waits for an order after a minute, and after 15 the partner is right', () => {
  const state = trade(initialState, 0.1393);
  jest.advanceTimersByTime(60_000);
  expect(lacksOrder(state, {})).toBe(false);
  expect(heldWeight(state, 'XAU')).toBe(0.1393);
  jest.advanceTimersByTime(14 * 60_000);
  expect(heldWeight(state, 'XAU')).toBe(0);
});

import { BullionsSlice, setOrderedWeight, setPortfolio } from './bullions';
import { heldWeight, lacksOrder, weightChange } from './orderedWeight';
import { initialState } from './state';

const show = (state: typeof initialState, total_quantity: number) =>
  BullionsSlice(state, setPortfolio({ XAU: { total_quantity } }));

function trade(state: typeof initialState, grams: number) {
  const weights = weightChange(state, 'XAU', grams);
  return BullionsSlice(state, setOrderedWeight({ productCode: 'XAU', weights }));
}

test.each([
  ['a first purchase is missing', 0, [0.1393], 0, 0.1393],
  ['it is shown, rounded', 0, [0.1393], 0.139, 0.139],
  ['everything has been sold', 8, [-8], 8, 0],
  ['a part has been sold', 8, [-1], 7, 7],
  ['two purchases are missing', 0, [0.1, 0.2], 0, 0.3],
  ['the second one is missing', 0, [0.1, 0.2], 0.1, 0.3],
  ['the second one is missing, and the first one rounded', 0, [0.1393, 0.2], 0.1392, 0.3393],
  ['what was bought has been sold', 8, [0.1, -0.1], 8.1, 8],
  ['another phone has sold the rest', 8, [0.1], 0.1, 0.1],
])('%s', (_, before, trades, shown, held) => {
  const state = show(trades.reduce(trade, show(initialState, before)), shown);
  expect(heldWeight(state, 'XAU')).toBe(held);
  expect(lacksOrder(state)).toBe(held !== shown);
});

/*
 * Checks how a trade's state follows from its timestamps, and how a holding's cost basis shrinks
 * after a sale.
 */
import { GOLD, SILVER } from './metals';
import { quote } from './quote';
import { holdingOf, newTrade, stateOf, type Trade } from './trades';

const NOW = Date.now();
const ago = (minutes: number) => NOW - minutes * 60_000;

// The ages lie on either side of the limits: 15 minutes to pay, one minute for the bank.
test.each([
  ['quoted', {}],
  ['initiated', { confirmedAt: ago(14) }],
  ['failed', { confirmedAt: ago(16) }],
  ['pending', { settled: { outcome: 'PENDING', at: ago(0.5) } }],
  ['accepted', { settled: { outcome: 'PENDING', at: ago(2) } }],
  ['accepted', { settled: { outcome: 'SUCCESS', at: ago(0) } }],
  ['failed', { settled: { outcome: 'FAILED', at: ago(0) } }],
] as const)('%s', (state, trade) => {
  expect(stateOf(trade, NOW)).toBe(state);
});

test('a sale reduces the cost basis proportionally', () => {
  const trade = (side: Trade['side'], grams: number, price: number, metal = GOLD): Trade => ({
    ...newTrade(metal, quote(side, 'W', grams, price)),
    settled: { outcome: 'SUCCESS', at: NOW },
  });
  const trades = [
    trade('BUY', 1, 10_000),
    trade('BUY', 3, 12_000),
    trade('BUY', 50, 200, SILVER),
    trade('SELL', 1, 15_000),
    newTrade(GOLD, quote('BUY', 'W', 5, 12_000)),
  ];
  // The purchases cost 10,000 + 36,000 = 46,000 for 4 g. Selling 1 g removes a quarter, 11,500,
  // whatever the sale price. Silver and the unconfirmed quote don't count.
  expect(holdingOf(trades, GOLD)).toEqual({ grams: 3, invested: 34_500 });
});

/*
 * Checks price requests through the store, and `fetchQuote` directly, against the sandbox.
 * Delaying a single response makes the answers arrive out of order, which shows that requests for
 * different sides and products are independent, while for the same pair the newest wins. Failures
 * must reach the user as a toast and leave the stored price alone.
 */
import { showToast } from '@/platform/toast';
import { GOLD, openBullions, SILVER } from '@/testing/bullionCustomer';
import { startSandbox } from '@/testing/sandbox';
import { store } from '../store';
import { fetchQuote, getQuote, getSellQuote } from './quotes';

jest.mock('@/platform/toast');

const sandbox = startSandbox();
const slice = () => store.getState().bullions;
const gramOf = (productId: string) => ({ productId, unit: 'W', quantity: '1' }) as const;

beforeEach(() => openBullions(sandbox));

test('prices of both sides and products can be requested concurrently', async () => {
  // The purchase of silver has the same path, but gold is requested first and so gets the delay.
  await sandbox.control('next', { path: 'purchase-quote', delay: 50 });
  const first = store.dispatch(getQuote(gramOf(GOLD)));
  const others = [
    getQuote(gramOf(SILVER)),
    getSellQuote(gramOf(GOLD)),
    getSellQuote(gramOf(SILVER)),
  ];
  await Promise.all(others.map((quote) => store.dispatch(quote)));
  // Gold is still loading for a purchase but no longer for a sale, so the flags are kept per side.
  expect(slice().isFetchingPrice).toMatchObject({ BUY: { XAU: true }, SELL: { XAU: false } });
  await first;

  const { isFetchingPrice, priceInput, livePrice } = slice();
  expect(isFetchingPrice.BUY.XAU).toBe(false);
  for (const code of ['XAU', 'XAG']) {
    expect(priceInput.BUY[code]).toMatchObject({ grams: 1, tax_rate: 3 });
    expect(livePrice.BUY[code]).toBe(priceInput.BUY[code]?.price_per_gram);
    // Without a purchase price the limit is 0, which a positive sale price fails.
    expect(livePrice.SELL[code]).toBeLessThan(livePrice.BUY[code] ?? 0);
    expect(priceInput.SELL[code]?.max_sell_quantity).toBeGreaterThan(0);
  }
});

test('ignores a response that arrives after a newer one', async () => {
  await sandbox.control('next', { path: 'purchase-quote', delay: 50 });
  const requestQuote = (amount: string) =>
    store.dispatch(getQuote({ productId: GOLD, unit: 'A', quantity: amount }));
  // The request for 500 is sent first but answered last. By then `latest` holds the one for 50, so
  // the late response is dropped.
  await Promise.all([requestQuote('500'), requestQuote('50')]);
  expect(slice().priceInput.BUY.XAU?.amount).toBe(50);
});

test.each([
  ['a refusal', getQuote, { success: false, message: 'Closed.' }, 'Closed.'],
  ['a refusal without a reason', getQuote, { success: false }, 'No valid quote found'],
  ['no quote', getQuote, { message: 'Not now.' }, 'Not now.'],
  ['a refused sale', getSellQuote, { success: false, message: 'Closed.' }, 'Closed.'],
  [
    'no quote for a sale',
    getSellQuote,
    { message: 'OK', data: {} },
    'No valid sell quote found in response',
  ],
])('%s shows a toast and keeps the stored price', async (_, requestQuote, body, text) => {
  // Stores a price first, so that there is something to keep.
  await store.dispatch(requestQuote(gramOf(GOLD)));
  const { priceInput } = slice();
  await sandbox.control('next', { path: '-quote', body });
  await store.dispatch(requestQuote(gramOf(GOLD)));
  expect(showToast).toHaveBeenLastCalledWith('error', text);
  // Compares by identity: even writing equal values again would fail.
  expect(slice().priceInput).toBe(priceInput);
});

test('a quote without an order locks no price', async () => {
  // One field is enough for a calculation, but EXECUTE mode demands an order id.
  await sandbox.control('next', { path: '-quote', body: { success: true, data: { quantity: 1 } } });
  const locked = fetchQuote('BUY', { ...gramOf(GOLD), mode: 'EXECUTE' });
  await expect(locked).rejects.toThrow('No valid quote found');
});

import { showToast } from '@/platform/toast';
import { GOLD, openBullions, SILVER } from '@/testing/bullionCustomer';
import { startSandbox } from '@/testing/sandbox';
import { store } from '../store';
import { stopTimer } from './quoteLock';
import { getQuote, getSellQuote } from './quotes';

jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));

const sandbox = startSandbox();
const section = () => store.getState().bullions;
const gramOf = (productId: string) => ({ productId, unit: 'W', quantity: '1' }) as const;

beforeEach(() => openBullions(sandbox));
afterEach(() => store.dispatch(stopTimer()));

test('prices of both sides and products can be asked for at once', async () => {
  await sandbox.control('next', { path: 'purchase-quote', delay: 50 });
  const first = store.dispatch(getQuote(gramOf(GOLD)));
  const others = [
    getQuote(gramOf(SILVER)),
    getSellQuote(gramOf(GOLD)),
    getSellQuote(gramOf(SILVER)),
  ];
  await Promise.all(others.map((quote) => store.dispatch(quote)));
  expect(section().isFetchingQuote).toBe(true);
  await first;

  const { isFetchingQuote, priceInput, livePrice } = section();
  expect(isFetchingQuote).toBe(false);
  for (const code of ['XAU', 'XAG']) {
    expect(priceInput.BUY[code]).toMatchObject({ grams: 1, tax_rate: 3 });
    expect(livePrice.BUY[code]).toBe(priceInput.BUY[code]?.price_per_gram);
    expect(livePrice.SELL[code]).toBeLessThan(livePrice.BUY[code] ?? 0);
    expect(priceInput.SELL[code]?.max_sell_quantity).toBeGreaterThan(0);
  }
});

test('an answer that comes after that to a newer request changes nothing', async () => {
  await sandbox.control('next', { path: 'purchase-quote', delay: 50 });
  const ask = (amount: string) =>
    store.dispatch(getQuote({ productId: GOLD, unit: 'A', quantity: amount }));
  await Promise.all([ask('500'), ask('50')]);
  expect(section().priceInput.BUY.XAU?.amount).toBe(50);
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
])('%s is told to the user, and leaves the held order', async (_, ask, body, text) => {
  jest.spyOn(console, 'warn').mockImplementation();
  await store.dispatch(getQuote({ ...gramOf(GOLD), mode: 'EXECUTE' }));
  const { quoteDetails } = section();
  await sandbox.control('next', { path: '-quote', body });
  await store.dispatch(ask({ ...gramOf(GOLD), mode: 'EXECUTE' }));
  expect(showToast).toHaveBeenLastCalledWith('error', text);
  expect(section()).toMatchObject({ isTimerActive: false, isFetchingQuote: false });
  expect(section().quoteDetails).toBe(quoteDetails);
});

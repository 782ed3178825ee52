import { GOLD, openBullions } from '@/testing/bullionCustomer';
import { startSandbox } from '@/testing/sandbox';
import { validateQuote, validateSellQuote } from './confirmation';
import { fetchQuote } from './quotes';

const sandbox = startSandbox();

beforeEach(async () => {
  jest.spyOn(console, 'error').mockReset().mockImplementation();
  await openBullions(sandbox);
});

/** Opens an order for one gram and returns its id. */
async function order(side: 'BUY' | 'SELL') {
  const input = { productId: GOLD, unit: 'W', quantity: '1', mode: 'EXECUTE' } as const;
  return (await fetchQuote(side, input)).order_id ?? '';
}

test('a confirmed purchase can be paid', async () => {
  const orderId = await order('BUY');
  expect(await validateQuote({ orderId })).toMatchObject({ order_id: orderId });
});

test.each([
  ['validate-quote', { body: { message: 'Too late.' } }, 'Too late.', 0],
  ['validate-quote', { body: {} }, 'Purchase request validation failed', 0],
  ['instant-payment', { body: { success: false, message: 'Closed.' } }, 'Closed.', 0],
  [
    'instant-payment',
    { body: {} },
    'Something went wrong, unable to submit the purchase request',
    0,
  ],
  ['instant-payment', { status: 503, body: { message: 'Closed.' } }, 'Closed.', 1],
])('a purchase that fails at %s rejects: %j', async (path, response, message, logged) => {
  const orderId = await order('BUY');
  await sandbox.control('next', { path, ...response });
  await expect(validateQuote({ orderId })).rejects.toThrow(message);
  expect(console.error).toHaveBeenCalledTimes(logged);
});

test('a sale that is not validated goes no further', async () => {
  const orderId = await order('SELL');
  await sandbox.control('next', { path: 'validate-quote', body: {} });
  await expect(validateSellQuote({ orderId })).rejects.toThrow('Unable to validate sell quote');
  await expect(validateSellQuote({ orderId })).resolves.toBeUndefined();
});

test('a request that hangs blocks no page for long', async () => {
  const orderId = await order('SELL');
  jest.useFakeTimers();
  await sandbox.control('next', { path: 'validate-quote', delay: 60_000 });
  const confirmation = expect(validateSellQuote({ orderId })).rejects.toThrow(
    'Nothing has been sold',
  );
  await jest.advanceTimersByTimeAsync(15_000);
  await confirmation;
  jest.useRealTimers();
});

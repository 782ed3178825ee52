import { waitFor } from '@testing-library/react-native';
import { showToast } from '@/platform/toast';
import { GOLD, openBullions } from '@/testing/bullionCustomer';
import { startSandbox } from '@/testing/sandbox';
import { store } from '../store';
import { validateQuote, validateSellQuote } from './confirmation';
import { getPaymentIds } from './payoutAccounts';
import { stopTimer } from './quoteLock';
import { getQuote, getSellQuote } from './quotes';

jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));

const sandbox = startSandbox();
const slice = () => store.getState().bullions;

beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await openBullions(sandbox);
});
afterEach(() => store.dispatch(stopTimer()));

/** Opens an order for one gram and returns its id. */
async function order(quoteThunk: typeof getQuote) {
  await store.dispatch(quoteThunk({ productId: GOLD, unit: 'W', quantity: '1', mode: 'EXECUTE' }));
  return slice().quoteDetails.XAU?.order_id ?? '';
}

test('a confirmed purchase can be paid, and its countdown stops', async () => {
  const orderId = await order(getQuote);
  const confirmed = store.dispatch(validateQuote({ orderId }));
  expect(slice().isValidatingQuote).toBe(true);
  await confirmed;
  expect(slice()).toMatchObject({
    isValidatingQuote: false,
    isPaymentInitiating: false,
    isTimerActive: false,
    paymentGatewayDetails: { payment_initiation_context: { order_id: orderId } },
  });
});

test.each([
  ['validate-quote', { body: { message: 'Too late.' } }, 'Too late.'],
  ['validate-quote', { body: {} }, 'Purchase request validation failed'],
  ['instant-payment', { body: { success: false, message: 'Closed.' } }, 'Closed.'],
  ['instant-payment', { body: {} }, 'Something went wrong, unable to submit the purchase request'],
  ['instant-payment', { status: 503, body: { message: 'Closed.' } }, 'Closed.'],
])('a purchase that fails at %s stores the error: %j', async (path, response, error) => {
  const orderId = await order(getQuote);
  await sandbox.control('next', { path, ...response });
  await store.dispatch(validateQuote({ orderId }));
  expect(slice()).toMatchObject({ isPaymentInitiating: false, paymentGatewayDetails: { error } });
});

/** Sells one gram, with the payout to the first account. */
async function sell() {
  await store.dispatch(getPaymentIds());
  const paymentReferenceId = slice().paymentIds.upi_ids?.[0]?.refrence_id ?? '';
  const orderId = await order(getSellQuote);
  const callbacks: string[] = [];
  const sale = validateSellQuote({
    orderId,
    paymentReferenceId,
    onPayoutSuccess: () => callbacks.push('success'),
    onPayoutError: () => callbacks.push('error'),
  });
  await store.dispatch(sale);
  return { callbacks, orderId, paymentReferenceId };
}

test('a confirmed sale is executed, then paid out to the chosen account', async () => {
  const { callbacks, orderId, paymentReferenceId } = await sell();
  expect(callbacks).toEqual([]);
  await waitFor(() =>
    expect(sandbox.requests.at(-1)?.body).toEqual({
      order_id: orderId,
      pg_partner: 'CASHFREE',
      upi_refrence_id: paymentReferenceId,
    }),
  );
  expect(callbacks).toEqual(['success']);
  expect(slice()).toMatchObject({ isValidatingQuote: false, isTimerActive: false });
});

test.each([
  ['execute-order', {}, ['error']],
  ['execute-order', { status: 503 }, ['error']],
  ['payout', { status: 503 }, ['success', 'error']],
  ['payout', { body: { success: false } }, ['success', 'error']],
])('a sale that fails at %s %j reports %j', async (path, response, expected) => {
  await sandbox.control('next', { path, body: { message: 'Closed.' }, ...response });
  const { callbacks } = await sell();
  await waitFor(() => expect(callbacks).toEqual(expected));
  expect(slice()).toMatchObject({ isValidatingQuote: false, isTimerActive: false });
});

test('a sale that is not validated goes no further', async () => {
  await sandbox.control('next', { path: 'validate-quote', body: {} });
  const { callbacks } = await sell();
  expect(showToast).toHaveBeenLastCalledWith('error', 'Unable to validate sell quote');
  expect(sandbox.requests.at(-1)?.url.pathname).toMatch('validate-quote');
  expect(callbacks).toEqual([]);
  expect(slice()).toMatchObject({ isValidatingQuote: false, isTimerActive: false });
});

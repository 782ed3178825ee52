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
const section = () => store.getState().bullions;

beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await openBullions(sandbox);
});
afterEach(() => store.dispatch(stopTimer()));

/** Takes the price of a gram. */
async function order(ask: typeof getQuote) {
  await store.dispatch(ask({ productId: GOLD, unit: 'W', quantity: '1', mode: 'EXECUTE' }));
  return section().quoteDetails.XAU?.order_id ?? '';
}

test('a confirmed purchase can be paid, and its price is no longer counted down', async () => {
  const orderId = await order(getQuote);
  const confirmed = store.dispatch(validateQuote({ orderId }));
  expect(section().isValidatingQuote).toBe(true);
  await confirmed;
  expect(section()).toMatchObject({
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
])('a purchase that fails at %s says why: %j', async (path, answer, error) => {
  const orderId = await order(getQuote);
  await sandbox.control('next', { path, ...answer });
  await store.dispatch(validateQuote({ orderId }));
  expect(section()).toMatchObject({ isPaymentInitiating: false, paymentGatewayDetails: { error } });
});

/** Sells a gram, to be paid out to the first account. */
async function sell() {
  await store.dispatch(getPaymentIds());
  const paymentReferenceId = section().paymentIds.upi_ids?.[0]?.refrence_id ?? '';
  const orderId = await order(getSellQuote);
  const told: string[] = [];
  const sale = validateSellQuote({
    orderId,
    paymentReferenceId,
    onPayoutSuccess: () => told.push('success'),
    onPayoutError: () => told.push('error'),
  });
  await store.dispatch(sale);
  return { told, orderId, paymentReferenceId };
}

test('a confirmed sale is carried out, then paid out to the chosen account', async () => {
  const { told, orderId, paymentReferenceId } = await sell();
  expect(told).toEqual([]);
  await waitFor(() =>
    expect(sandbox.requests.at(-1)?.body).toEqual({
      order_id: orderId,
      pg_partner: 'CASHFREE',
      upi_refrence_id: paymentReferenceId,
    }),
  );
  expect(told).toEqual(['success']);
  expect(section()).toMatchObject({ isValidatingQuote: false, isTimerActive: false });
});

test.each([
  ['execute-order', {}, ['error']],
  ['execute-order', { status: 503 }, ['error']],
  ['payout', { status: 503 }, ['success', 'error']],
  ['payout', { body: { success: false } }, ['success', 'error']],
])('a sale that fails at %s %j tells %j', async (path, answer, expected) => {
  await sandbox.control('next', { path, body: { message: 'Closed.' }, ...answer });
  const { told } = await sell();
  await waitFor(() => expect(told).toEqual(expected));
  expect(section()).toMatchObject({ isValidatingQuote: false, isTimerActive: false });
});

test('a sale that is not validated goes no further', async () => {
  await sandbox.control('next', { path: 'validate-quote', body: {} });
  const { told } = await sell();
  expect(showToast).toHaveBeenLastCalledWith('error', 'Unable to validate sell quote');
  expect(sandbox.requests.at(-1)?.url.pathname).toMatch('validate-quote');
  expect(told).toEqual([]);
  expect(section()).toMatchObject({ isValidatingQuote: false, isTimerActive: false });
});

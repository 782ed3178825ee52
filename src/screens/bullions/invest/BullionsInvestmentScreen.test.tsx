import { setTimeout as waitRealTime } from 'node:timers/promises';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView, View } from 'react-native';
import { purchases } from '@/components/bullions/orders/purchases';
import { findUncertainPurchase } from '@/components/bullions/orders/standing';
import { showAlert } from '@/platform/alert';
import { navigationRef } from '@/platform/navigation';
import { cashfree } from '@/platform/sdk/cashfree';
import { showResultToast, showToast } from '@/platform/toast';
import { store } from '@/store/store';
import { openRoute } from '@/testing/openRoute';
import { advance, button, isolateEachTest, press } from '@/testing/walkFlow';

jest.mock('@/platform/alert');
jest.mock('@/platform/toast');
jest.mock('@/screens/home/AppHomeScreen', () => ({ AppHomeScreen: () => null }));

const VALIDITY_MS = 30_000;
const REFUSED_AMOUNT = '911';
const WAITING = 'Waiting for your payment...';
const PAID = { success: true, data: { payment_status: 'SUCCESS' } };

async function open({ as = '9000000003', fault = {} } = {}) {
  const { sandbox } = await openRoute('HomeScreen', { as });
  if ('path' in fault) await sandbox.control('next', fault);
  await act(async () => navigationRef.navigate('BullionsInvestmentScreen', { mode: 'one-time' }));
  await advance(3000);
  const bodies = (ending: string) =>
    sandbox.requests
      .filter(({ url }) => url.pathname.endsWith(ending))
      .map(({ body }) => body as Record<string, string>);
  return {
    ...sandbox,
    bodies,
    lockedAmounts: () =>
      bodies('purchase-quote')
        .filter(({ mode }) => mode === 'EXECUTE')
        .map(({ quantity }) => quantity),
  };
}

/** Keeps the checkout open until the returned function is called, with the code of an error if any. */
function holdCheckout() {
  let finish = (_code?: string) => {};
  jest.spyOn(cashfree, 'startWebCheckout').mockImplementation(async () => {});
  jest.spyOn(cashfree, 'onResult').mockImplementation(({ onVerify, onError }) => {
    finish = (code) => {
      const { orderId = '' } = jest.mocked(cashfree.startWebCheckout).mock.lastCall?.[0] ?? {};
      if (code) onError({ code }, orderId);
      else onVerify(orderId);
    };
  });
  return (code?: string) => finish(code);
}

const type = (text: string) =>
  fireEvent.changeText(screen.getByLabelText('Amount in rupees'), text);
const total = () => screen.queryAllByText(/^₹[\d,.]+$/).at(-1)?.props.children;

isolateEachTest();

test('the page keeps room for the button between the field and the keyboard', async () => {
  await open();
  // From the top of the field to the end of the button.
  const getBoundingClientRect = () => ({ top: 250, bottom: 500 });
  Object.assign(View.prototype, { getBoundingClientRect });
  fireEvent(button('Buy one-time'), 'layout');
  Object.assign(View.prototype, { getBoundingClientRect: undefined });
  const offsets = screen.UNSAFE_getAllByType(ScrollView).map(({ props }) => props.bottomOffset);
  const [fieldHeight, barHeight] = [56, 48];
  expect(Math.max(...offsets.filter(Boolean))).toBeGreaterThan(250 - fieldHeight + barHeight);
});

test('a user without an account gets one before the form, or can try again', async () => {
  const fault = { path: 'signup', body: { success: false } };
  const { bodies } = await open({ as: '9000000001', fault });
  expect(screen.queryByLabelText('Amount in rupees')).toBeNull();
  await press('Try again', 3000);
  type('700');
  await press('Buy one-time');
  expect(total()).toBe('₹700');
  expect(bodies('signup')).toHaveLength(2);
});

test('locks the price of what stands in the field, and never an earlier one', async () => {
  const { lockedAmounts, bodies } = await open();
  type('700');
  await press('Buy one-time');
  expect(total()).toBe('₹700');
  await press(/^Edit/);

  type('50');
  await press('Buy one-time');
  expect(total()).toBe('₹50');
  await press(/^Edit/);

  type(REFUSED_AMOUNT);
  await press('Buy one-time');
  expect(button('Continue')).toBeUndefined();
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(lockedAmounts()).toEqual(['700', '50', REFUSED_AMOUNT]);
  expect(bodies('validate-quote')).toEqual([]);
});

test('a price that runs out is renewed on the whole page, until the user leaves', async () => {
  const { control, lockedAmounts } = await open();
  type('700');
  await press('Buy one-time');
  await control('next', {
    path: 'purchase-quote',
    body: {
      data: { order_id: 'BLN2', price_per_gram: 15_000.5, buffer_quote_validity_time: 30_000 },
    },
  });
  await advance(VALIDITY_MS + 1000);
  expect(lockedAmounts()).toHaveLength(2);
  screen.getByText('@ ₹15,000.5 per gram');
  screen.getByText('₹15,000.5/gm');

  await act(async () => navigationRef.goBack());
  await advance(2 * VALIDITY_MS);
  expect(lockedAmounts()).toHaveLength(2);
});

test('a price that can not be renewed can not be confirmed either', async () => {
  const { control, bodies } = await open();
  type('700');
  await press('Buy one-time');
  await control('next', { path: 'purchase-quote', status: 500 });
  await advance(VALIDITY_MS + 1000);
  expect(button('Continue')).toBeUndefined();
  expect(showToast).toHaveBeenCalledWith('error', expect.stringMatching(/^This price has run out/));
  expect(bodies('validate-quote')).toEqual([]);
});

test('a price is not renewed while its payment is being opened', async () => {
  holdCheckout();
  const { control, lockedAmounts, bodies } = await open();
  type('700');
  await press('Buy one-time');
  await advance(VALIDITY_MS - 5000);
  await control('next', { path: 'instant-payment', delay: 1500 });
  await press('Continue', 8000);
  const checkout = expect.objectContaining({ orderId: bodies('validate-quote')[0]?.order_id });
  await act(() => waitRealTime(1500));
  await advance();
  expect(cashfree.startWebCheckout).toHaveBeenCalledWith(checkout);
  expect(lockedAmounts()).toHaveLength(1);
});

test('a confirmation that hangs is given up', async () => {
  holdCheckout();
  const { control } = await open();
  type('700');
  await press('Buy one-time');
  await control('next', { path: 'validate-quote', delay: 20_000 });
  await press('Continue', 16_000);
  expect(showToast).toHaveBeenCalledWith('error', expect.stringMatching(/Nothing has been paid/));
  expect(button('Buy one-time')).toBeEnabled();
});

test('an expired token does not lose the result of a payment', async () => {
  const finishCheckout = holdCheckout();
  const { control } = await open();
  type('700');
  await press('Buy one-time');
  await press('Continue');
  await control('next', { path: 'payments/status', status: 401 });
  await control('next', { path: 'payments/status', body: PAID });
  await act(async () => finishCheckout());
  await advance();
  expect(screen.getByText('All done!')).toBeOnTheScreen();
});

test('the partner is asked about a payment when the gateway loses the response', async () => {
  const finishCheckout = holdCheckout();
  const { control } = await open();
  type('700');
  await press('Buy one-time');
  await press('Continue');
  await act(async () => finishCheckout('no_internet_connection'));
  await advance();
  expect(screen.getByText('Payment Incomplete')).toBeOnTheScreen();
  expect(purchases.list()).toHaveLength(1);

  await control('next', { path: 'payments/status', body: PAID });
  await advance(6000);
  expect(screen.getByText('All done!')).toBeOnTheScreen();
  await advance(3000);
  expect(purchases.list()).toEqual([]);
});

const touchPage = () => fireEvent(screen.getByText(WAITING), 'startShouldSetResponderCapture');
const returnToPage = () =>
  fireEvent(screen.UNSAFE_getAllByType('RNSScreen' as never).at(-1), 'appear');

test.each([
  ['comes back on an iPhone', returnToPage, 1000],
  ['is touched', touchPage, 20_000],
])('a checkout that closes without a word is over when the page %s', async (_, see, ms) => {
  const finishCheckout = holdCheckout();
  await open();
  type('700');
  await press('Buy one-time');
  await press('Continue');
  touchPage(); // the gateway's page has yet to open
  await advance(ms);
  expect(screen.getByText(WAITING)).toBeOnTheScreen();
  see();
  await advance(2000);
  await press('Retry');
  expect(findUncertainPurchase(purchases.list(), 'XAU')).toBeUndefined();

  await act(async () => finishCheckout()); // it was completed all the same
  await advance();
  expect(findUncertainPurchase(purchases.list(), 'XAU')).toBeDefined();
});

test('what the partner says during a checkout is shown after it', async () => {
  const finishCheckout = holdCheckout();
  const { control } = await open();
  type('700');
  await press('Buy one-time');
  await press('Continue');
  await control('next', { path: 'payments/status', body: PAID });
  await advance(20_000);
  expect(screen.getByText(WAITING)).toBeOnTheScreen();
  await act(async () => finishCheckout());
  await advance(2000);
  expect(screen.getByText('All done!')).toBeOnTheScreen();
});

test('pays for the confirmed order once, and reports a result after the screen has closed', async () => {
  const finishCheckout = holdCheckout();
  const { bodies } = await open();
  type('700');
  await press('Buy one-time');
  await press('Continue');
  expect(cashfree.startWebCheckout).toHaveBeenCalledTimes(1);
  expect(button('Buy one-time')).toBeDisabled();

  await act(async () => navigationRef.goBack());
  await act(async () => finishCheckout());
  await advance();
  expect(bodies('payments/status')[0]).toEqual(bodies('validate-quote')[0]);
  expect(showResultToast).toHaveBeenCalledWith(
    'error',
    expect.stringMatching(/^Your purchase of gold for ₹700 is not finished/),
    expect.any(Function),
  );
  expect(store.getState().bullions.paymentStatus).toEqual({});
});

test('after a checkout that its user has closed, the next purchase begins with a question', async () => {
  const finishCheckout = holdCheckout();
  const { control, lockedAmounts } = await open();
  type('700');
  await press('Buy one-time');
  await press('Continue');
  const body = { success: false, message: 'Cancelled.', data: { payment_status: 'VOID' } };
  await control('next', { path: 'payments/status', body });
  await act(async () => finishCheckout('action_cancelled'));
  await advance();
  expect(screen.getByText('Cancelled.')).toBeOnTheScreen();
  await press('Got it');

  await act(async () => navigationRef.navigate('BullionsInvestmentScreen', { mode: 'one-time' }));
  await advance(3000);
  await press('Buy one-time');
  expect(lockedAmounts()).toHaveLength(1);
  expect(showAlert).toHaveBeenCalledTimes(1);
  const [title, , [isApproved, isUnpaid] = []] = jest.mocked(showAlert).mock.lastCall ?? [];
  expect(title).toBe('Did you pay for your last order of gold for ₹700?');
  expect(isApproved?.text).toBe('Yes, I did');
  await act(async () => isUnpaid?.onPress?.());
  await advance();
  expect(lockedAmounts()).toHaveLength(2);
  await press(/^Edit/);

  await press('Buy one-time');
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(lockedAmounts()).toHaveLength(3);
});

test('a payment that arrives after its checkout was closed is told before another is made', async () => {
  const finishCheckout = holdCheckout();
  const { control, lockedAmounts } = await open();
  type('700');
  await press('Buy one-time');
  await press('Continue');
  await act(async () => finishCheckout('action_cancelled'));
  await advance();
  await press('Retry');
  await act(async () => navigationRef.navigate('BullionsInvestmentScreen', { mode: 'one-time' }));
  await advance(3000);
  await control('next', { path: 'payments/status', body: PAID });
  jest.mocked(showResultToast).mockReturnValueOnce(new Promise(() => {})); // it is on the screen
  await press('Buy one-time');
  expect(showResultToast).toHaveBeenCalledWith(
    'success',
    expect.stringMatching(/added to your portfolio$/),
    expect.any(Function),
  );
  expect(showAlert).not.toHaveBeenCalled();
  expect(lockedAmounts()).toHaveLength(1);
});

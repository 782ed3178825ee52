import { act, fireEvent, screen } from '@testing-library/react-native';
import { BondsService } from '@/api/BondsService';
import { bondOrders } from '@/components/bonds/orders/bondOrders';
import { markSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { navigationRef } from '@/platform/navigation';
import { renderPrompt } from '@/platform/simulator/renderPrompt';
import { showResultToast, showToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import { awaitsTransfer } from '@/services/payments/payment';
import type { RouteParams } from '@/services/routeParams';
import { store } from '@/store/store';
import { fetchKYCState } from '@/store/userKYC/operations';
import { openRoute } from '@/testing/openRoute';
import { advance, answerSigning, button, isolateEachTest, press } from '@/testing/walkFlow';

jest.mock('@/platform/alert');
jest.mock('@/platform/toast');
jest.mock('@/platform/simulator/renderPrompt', () => ({ renderPrompt: jest.fn(() => () => {}) }));
jest.mock('@/screens/home/AppHomeScreen', () => ({ AppHomeScreen: () => null }));
jest.mock('@/screens/profile/Profile', () => ({ Profile: () => null }));

type Params = RouteParams['BondDetailsScreen'];

const PAGE = 'BondDetailsScreen';
/** Sold in tens, at about ₹1,000 a unit. */
const KAVERI = { bondCode: 'kaveri1' };
const ANANYA = '9000000001';
const MEERA = '9000000003';
const ARJUN = '9000000004';
/** He has chosen a bank transfer for Kaveri, on another phone. */
const VIKRAM = '9000000009';
const PLACED = /Your order is placed successfully/;
const AWAITED = /Your order awaits your transfer/;
const UNCHECKED = 'could not check your signature';
const REPORT = 'pg/callback/kaveri1';

const alert = jest.mocked(showAlert);
const alerts = () => alert.mock.calls.map(([title, text]) => [title, text]);
const toast = jest.mocked(showToast);
const resultToast = jest.mocked(showResultToast);
const results = () => resultToast.mock.calls.map(([type, text]) => [type, text]);
const checkout = jest.mocked(renderPrompt);
const logEvent = jest.spyOn(AnalyticsService, 'logEvent');
const events = () => logEvent.mock.calls.map(([{ eventName }]) => eventName);
const navigate = (params: Params) => act(async () => navigationRef.navigate(PAGE, params));

async function typeUnits(text: string) {
  fireEvent.changeText(screen.getByLabelText('Units'), text);
  await advance(200);
}

async function open(params: Params = KAVERI, as = ARJUN, fault?: object) {
  const { sandbox } = await openRoute('HomeScreen', { as });
  if (fault) await sandbox.control('next', fault);
  await navigate(params);
  await advance();
  const sent = (path: string) => sandbox.requests.filter(({ url }) => url.pathname.endsWith(path));
  return {
    sent,
    inject: (path: string, more: object) => sandbox.control('next', { path, ...more }),
  };
}

async function confirmOrder() {
  await press('Invest Now', 400);
  await press('Invest', 400);
  await press('Confirm');
}

async function signOrder() {
  await confirmOrder();
  await answerSigning('Sign');
  await advance(4200);
}

async function answerCheckout(choice: string) {
  await press('Pay', 1600);
  checkout.mock.lastCall?.[1](choice);
  await advance(1800);
}

isolateEachTest();

describe('the page', () => {
  test.each([
    [ANANYA, 'kaveri1', /Your KYC is not verified/, 'Get Started'],
    ['9000000007', 'kaveri1', /Your KYC is rejected/, 'KYC Rejected'],
    ['9000000008', 'kaveri1', /your KYC is under verification/, 'KYC Under Process'],
    [ARJUN, 'kaveri1', /Your account is verified/, 'Invest Now'],
    [MEERA, 'nilgiri1', /your order is not placed/, 'Invest Now'],
    [VIKRAM, 'kaveri1', AWAITED, 'Invest Now'],
    [MEERA, 'deccan2', /Your order is processed/, 'Invest Now'],
    [MEERA, 'suvarna3', /your order is rejected/, 'Invest Now'],
  ])('tells %s on %s: %s', async (phone, bondCode, sentence, label) => {
    await open({ bondCode }, phone);
    expect(screen.getByText(sentence)).toBeOnTheScreen();
    expect(button(label)).toBeOnTheScreen();
  });

  test.each([
    ['zefbonds/bonds', 'Something went wrong'],
    ['users/getPans', 'We could not load your account'],
    ['checkpoints/status', 'We could not load your account'],
    ['users/portfolio', 'We could not load your investments'],
  ])('offers a retry when %s fails', async (path, title) => {
    await open(KAVERI, MEERA, { path, status: 500 });
    expect(screen.getByText(title)).toBeOnTheScreen();
    expect(button('Get Started')).toBeUndefined();
    await press('Try again');
    expect(screen.getByText('Investment Overview')).toBeOnTheScreen();
    expect(button('Invest Now')).toBeEnabled();
  });

  test.each(['', 'nope', 'mld4'])('says that it does not know the bond "%s"', async (bondCode) => {
    await open({ bondCode });
    expect(screen.getByText('We could not find this bond')).toBeOnTheScreen();
  });

  test('offers a new user the benefit and the KYC, and reloads their state on return', async () => {
    const { sent } = await open({ ...KAVERI, appConf: { upToOfferBenefit: '0.5%' } }, ANANYA);
    expect(screen.getByText('Upto 0.5%')).toBeOnTheScreen();
    await press('Get Started');
    expect(navigationRef.getCurrentRoute()?.name).toBe('Profile');
    await act(async () => navigationRef.goBack());
    await advance();
    expect(sent('getPans')).toHaveLength(2);
  });

  test('shows a refused price until other units have one, whichever response comes last', async () => {
    await open();
    await typeUnits('999999');
    expect(screen.getByText(/units are left today/)).toBeOnTheScreen();
    expect(button('Invest Now')).toBeDisabled();

    const { getBondPrice } = BondsService;
    jest.spyOn(BondsService, 'getBondPrice').mockImplementationOnce(async (request) => {
      await new Promise((resolve) => setTimeout(resolve, 1000));
      return getBondPrice(request);
    });
    await typeUnits('99999');
    expect(button('Invest Now')).toBeDisabled();
    await typeUnits('2x0');
    await advance();
    expect(screen.getByLabelText('Units')).toHaveDisplayValue('20');
    expect(button('Invest Now')).toBeEnabled();
  });

  test('keeps the units of an approved user whose KYC status loads late', async () => {
    await open();
    await typeUnits('30');
    await act(() => store.dispatch(fetchKYCState()));
    await advance();
    expect(screen.getByLabelText('Units')).toHaveDisplayValue('30');
  });

  test.each([
    ['one', MEERA, 1],
    ['none', VIKRAM, 0],
  ])('keeps room for a late holding if the user has bought %s', async (_, as, placeholders) => {
    await open({ bondCode: 'deccan2' }, as, { path: 'users/portfolio', delay: 3000 });
    expect(button('Invest Now')).toBeOnTheScreen();
    expect(screen.queryAllByLabelText('Loading')).toHaveLength(placeholders);
  });

  test('waits for a late holding, which would push it down, but not for long', async () => {
    await open(KAVERI, ARJUN, { path: 'users/', delay: 9000, times: 9 });
    expect(screen.queryByLabelText('Units')).toBeNull();
    await advance(1500);
    expect(screen.getByLabelText('Units')).toBeOnTheScreen();
  });

  test('starts afresh when a link brings another bond', async () => {
    await open();
    await press('Invest Now');
    await navigate({ bondCode: 'deccan2' });
    await advance();
    expect(button('Invest')).toBeUndefined();
    expect(screen.getByLabelText('Units')).toHaveDisplayValue('1');
  });
});

describe('a purchase', () => {
  test('makes one order, of the confirmed units, although the page reloads', async () => {
    const { sent } = await open();
    await typeUnits('30');
    await press('Invest Now');
    await press('Invest');
    await navigate({ ...KAVERI, refresh: true });
    await advance();
    expect(sent('zefbonds/bonds')).toHaveLength(2);
    await press('Confirm');
    await answerSigning('Sign');
    await advance(1000);
    expect(toast).toHaveBeenCalledWith('success', 'Document signed successfully!');
    expect(button('Invest Now')).toBeDisabled();
    await advance(3200);
    await answerCheckout('Pay');

    expect(sent('pg/purchase')).toMatchObject([{ body: { units: 30, pan: 'ADXPM9154H' } }]);
    expect(checkout).toHaveBeenCalledTimes(1);
    expect(alerts()).toEqual([['Congratulations', 'Your order has been placed successfully!']]);
    expect(screen.getByText(PLACED)).toBeOnTheScreen();
    expect(sent('zefbonds/bonds')).toHaveLength(3);
    expect(events()).toEqual(
      [
        'investment_initiated',
        'investment_overview',
        'payment_selected',
        'payment_initiated',
        'payment_success',
      ].map((name) => `kaveri1_${name}`),
    );
  });

  test.each([
    ['getInvestmentAmount', [['error', 'Not now']]],
    ['pg/purchase', [['error', expect.stringMatching(/^Your order of .* Not now$/)]]],
    ['getEsigningUrlForBonds', [['error', expect.stringMatching(/^Your order of .* Not now$/)]]],
  ])('ends when %s is refused, and can be started again', async (path, toasts) => {
    const { inject } = await open();
    await inject(path, { status: 200, body: { success: false, message: 'Not now' } });
    await press('Invest Now');
    await press('Invest');
    if (button('Confirm')) await press('Confirm');
    expect([...toast.mock.calls, ...results()]).toEqual(toasts);
    await confirmOrder();
    expect(screen.getByLabelText('Documents to sign')).toBeOnTheScreen();
  });

  test.each([
    ['a refusal', undefined, 'The signer has refused'],
    ['no order', { success: true }, UNCHECKED],
    ['another order', { success: true, data: { orderId: 'other' } }, UNCHECKED],
  ])('is not signed when the server responds with %s', async (_, body, reason) => {
    const { inject } = await open();
    await confirmOrder();
    if (body) await inject('redirectionUrl/app', { status: 200, body });
    await answerSigning(body ? 'Sign' : 'Refuse to sign');
    await advance(5000);
    expect(toast).not.toHaveBeenCalled();
    expect(results()).toEqual([['error', expect.stringMatching(reason)]]);
    expect(button('Pay')).toBeUndefined();
    expect(button('Invest Now')).toBeEnabled();
  });

  test("says nothing of its order after the signing page's own close", async () => {
    const { sent } = await open();
    await confirmOrder();
    await answerSigning('Sign later');
    expect(sent('zefbonds/bonds')).toHaveLength(1);
    expect(results()).toEqual([]);
    expect(button('Invest Now')).toBeEnabled();
  });

  test('that is left before its payment is not placed, and stands against no other', async () => {
    const { sent } = await open();
    await signOrder();
    await press('Close');
    expect(sent('zefbonds/bonds')).toHaveLength(2);
    expect(screen.getByText(/your order is not placed/)).toBeOnTheScreen();
    await press('Invest Now');
    expect(alert).not.toHaveBeenCalled();
    expect(button('Invest')).toBeEnabled();
  });

  test('does not block the page while its order hangs, and asks before a second one', async () => {
    await open();
    const { createOrder } = BondsService;
    let deliver = () => {};
    jest.spyOn(BondsService, 'createOrder').mockImplementationOnce(async (order) => {
      await new Promise<void>((resolve) => {
        deliver = resolve;
      });
      return createOrder(order);
    });
    await confirmOrder();
    expect(button('Invest Now')).toBeDisabled();
    await advance(15_000);
    await press('Invest Now');
    expect(alerts()).toEqual([['Your last order may have been created', expect.any(String)]]);
    expect(button('Invest')).toBeUndefined();

    deliver();
    await advance();
    expect(screen.queryByLabelText('Documents to sign')).toBeNull();
    const [notNow] = alert.mock.lastCall?.[2] ?? [];
    act(() => notNow?.onPress?.());
    await advance();
    expect(screen.getByLabelText('Documents to sign')).toBeOnTheScreen();
  });

  test('by bank transfer can go back to the modes, and ends with an alert', async () => {
    await open();
    await signOrder();
    for (const way of ['Close', /^Pay ₹/]) {
      fireEvent.press(screen.getByRole('radio', { name: 'NEFT/RTGS' }));
      await press('Pay');
      const control = button(way);
      if (control) fireEvent.press(control);
      await advance(3000);
    }
    expect(alerts()).toEqual([['Your order has been placed successfully!', expect.any(String)]]);
    expect(screen.getByText(AWAITED)).toBeOnTheScreen();

    await press('Invest Now');
    expect(alerts().at(-1)).toEqual(['You have ordered by bank transfer', expect.any(String)]);
    expect(button('Invest')).toBeUndefined();
    const orderAgain = alert.mock.lastCall?.[2]?.find(({ text }) => text === 'Order again');
    await act(async () => orderAgain?.onPress?.());
    expect(button('Invest')).toBeEnabled();
  });

  test('leaves the transfer that another phone has chosen on the page', async () => {
    await open(KAVERI, VIKRAM);
    await press('Invest Now');
    const orderAgain = alert.mock.lastCall?.[2]?.find(({ text }) => text === 'Order again');
    await act(async () => orderAgain?.onPress?.());
    await press('Invest', 400);
    await press('Confirm');
    await answerSigning('Sign');
    await advance(4200);
    await answerCheckout('Pay');
    await advance(5000);
    expect(screen.getByText(AWAITED)).toBeOnTheScreen();
    expect(screen.getAllByRole('button', { name: 'Bank transfer details' })).toHaveLength(1);
    expect(bondOrders.list().filter((record) => awaitsTransfer(record))).toHaveLength(1);
  });

  test('reports a closed checkout without an alert, and asks once before another order', async () => {
    const { sent } = await open();
    await signOrder();
    await answerCheckout('Close');
    expect(sent(REPORT)).toMatchObject([{ body: { platform: 'app' } }]);
    expect(alert).not.toHaveBeenCalled();
    expect(screen.getByText(/your order is not placed/)).toBeOnTheScreen();

    await press('Invest Now');
    expect(alerts()).toEqual([
      ['Did you pay for your last order of Kaveri Vehicle Finance Aug 2029?', expect.any(String)],
    ]);
    await act(async () => alert.mock.lastCall?.[2]?.at(-1)?.onPress?.());
    await press('Close');
    await press('Invest Now');
    expect(alerts()).toHaveLength(1);
    expect(button('Invest')).toBeEnabled();
  });

  test('tells why its payment failed', async () => {
    await open();
    await signOrder();
    await answerCheckout('Let the payment fail');
    checkout.mock.lastCall?.[1]('Let the payment fail'); // it has offered another try
    await advance(1800);
    expect(alerts()).toEqual([['Your payment failed', expect.stringMatching(/bank declined/)]]);
    await press('Invest Now');
    expect(button('Invest')).toBeEnabled();
  });

  test('is not called "not placed" because the reload after its payment fails', async () => {
    const { inject } = await open({ bondCode: 'nilgiri1' }, MEERA);
    await signOrder();
    await press('Pay');
    await inject('checkpoints/status', { status: 500 });
    await press(/^Pay ₹/, 3000);
    expect(screen.queryByText(/your order is not placed/)).toBeNull();
    await press('Try again');
    expect(screen.getByText(AWAITED)).toBeOnTheScreen();
  });

  test('shows the yield in its overview although it began without a price', async () => {
    jest.spyOn(BondsService, 'getBondPrice').mockReturnValueOnce(new Promise(() => {}));
    await open();
    await press('Invest Now');
    await press('Invest');
    expect(screen.getByText('10.25%')).toBeOnTheScreen();
  });

  test('whose report is lost invites no second payment, and is confirmed later', async () => {
    const { sent, inject } = await open();
    await signOrder();
    await inject(REPORT, { status: 500 });
    await answerCheckout('Pay');
    expect(alerts().at(-1)).toEqual([
      expect.any(String),
      expect.stringMatching(/do not pay again/),
    ]);
    expect(screen.queryByText(/your order is not placed/)).toBeNull();
    expect(logEvent.mock.lastCall?.[0].eventData?.razorpayResponse).toEqual({
      name: 'HttpError',
      message: expect.any(String),
      code: 'status',
      status: 500,
    });

    await inject(REPORT, {
      status: 200,
      body: { success: true, data: { paymentStatus: 'pending' } },
    });
    await press('Invest Now');
    expect(button('Invest')).toBeUndefined();
    await press('Confirm payment');
    expect(sent(REPORT)).toHaveLength(3);
    expect(screen.getByText(PLACED)).toBeOnTheScreen();
    expect(bondOrders.list().map(({ stage }) => stage)).toEqual(['ended']);
  });

  test('whose report hangs does not block the page, and can be reported again', async () => {
    await open();
    await signOrder();
    const send = jest.spyOn(BondsService, 'sendRazorpayPayload');
    send.mockReturnValueOnce(new Promise(() => {}));
    await answerCheckout('Pay');
    await advance(15_000);
    await press('Confirm payment');
    expect(screen.getByText(PLACED)).toBeOnTheScreen();
  });

  test('opens no checkout after a sign-out', async () => {
    await open();
    await signOrder();
    await press('Pay', 400);
    markSignOut();
    await advance(3000);
    expect(checkout).not.toHaveBeenCalled();
  });
});

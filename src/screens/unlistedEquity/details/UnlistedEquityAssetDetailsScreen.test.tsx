import { act, fireEvent, screen } from '@testing-library/react-native';
import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import { shareOrders } from '@/components/unlistedEquity/orders/shareOrders';
import { HttpError } from '@/http/HttpError';
import { markSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { NavigationService, navigationRef } from '@/platform/navigation';
import { AnalyticsService } from '@/services/AnalyticsService';
import type { RouteParams } from '@/services/routeParams';
import { clearAllReducers } from '@/store/rootReducer';
import { store } from '@/store/store';
import { fetchUnlistedSharePurchaseCount } from '@/store/unlistedEquities';
import { fetchKYCState } from '@/store/userKYC/operations';
import { openRoute } from '@/testing/openRoute';
import { advance, answerSigning, button, press } from '@/testing/walkFlow';

jest.mock('@/platform/alert');
jest.mock('../payment/PaymentModeScreen', () => ({ PaymentModeScreen: () => null }));
jest.mock('@/screens/home/AppHomeScreen', () => ({ AppHomeScreen: () => null }));

const PAGE = 'UnlistedEquityAssetDetailsScreen';
const KELVARA = { isin: 'INE9KLV01013', assetCode: 'KELVARA', category: 'live' };
const ONDIRA = { isin: 'INE9ODR01010', assetCode: 'ONDIRA', category: 'live' };
const RUVANTA = { isin: 'INE9RVT01011', assetCode: 'RUVANTA', category: 'live' };
const TARVIKA = { isin: 'INE9TRV01011', assetCode: 'TARVIKA', category: 'live' };
const BASKET = { isin: 'BASKETISIN01', assetCode: 'GROWTHBASKET', category: 'live' };
const ILAVYA = { isin: 'INE9ILV01017', assetCode: 'ILAVYA', category: 'upcoming' };
/** Both are approved. Meera has pending orders; Arjun has none, and no Kelvara shares. */
const MEERA = '9000000003';
const ARJUN = '9000000004';
/** Has only bought bonds. */
const VIKRAM = '9000000009';

const ORDERS = `${KELVARA.isin}/transactions`;
const LINK = 'esigningUrl';

const alert = jest.mocked(showAlert);
const alerts = () => alert.mock.calls.map(([title, text]) => [title, text]);
const logEvent = jest.spyOn(AnalyticsService, 'logEvent');
const events = () => logEvent.mock.calls.map(([{ eventName }]) => eventName);
const route = () => navigationRef.getCurrentRoute();
const typeUnits = (text: string) => fireEvent.changeText(screen.getByLabelText('Units'), text);

async function open(params = KELVARA, as = ARJUN, fault?: object) {
  const { sandbox } = await openRoute('HomeScreen', { as });
  await act(() => store.dispatch(fetchUnlistedSharePurchaseCount(undefined)));
  if (fault) await sandbox.control('next', fault);
  await act(async () => navigationRef.navigate(PAGE, params));
  await advance();
  const sent = (method: string, path: string) =>
    sandbox.requests.filter((one) => one.method === method && one.url.pathname.endsWith(path));
  return {
    sent,
    orders: () => sent('POST', '/transactions').map(({ body }) => body),
    inject: (path: string, more: object) => sandbox.control('next', { path, ...more }),
  };
}

/** Holds the next such request back. The sandbox's own delays run on real time. */
function respondLate(
  name: 'getPrice' | 'cancelOrderStatus' | 'handleDigioRedirection',
  delayMs: number,
) {
  const send = UnlistedEquityService[name] as (request: unknown) => Promise<never>;
  const spy = jest
    .spyOn(UnlistedEquityService, name)
    .mockImplementation(async (request: unknown) => {
      spy.mockRestore();
      await new Promise((resolve) => setTimeout(resolve, delayMs));
      return send(request);
    });
}

async function startSigning() {
  await press('Invest now', 400);
  await press('Proceed to Digio');
}

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(clearAllReducers());
  alert.mockClear();
  logEvent.mockClear();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(console, 'warn').mockImplementation(() => {}); // callbacks in route parameters
});
afterEach(() => {
  markSignOut();
  jest.useRealTimers();
});

describe('the page', () => {
  test('offers a retry when its asset fails to load', async () => {
    await open(KELVARA, ARJUN, { path: `isins/${KELVARA.isin}`, status: 500 });
    expect(screen.getAllByText('Something went wrong')).toHaveLength(1);
    await press('Try again');
    expect(screen.getAllByText('₹11,800')).toHaveLength(2);
  });

  test.each(['', '..'])('requests nothing for the ISIN "%s"', async (isin) => {
    const { sent } = await open({ ...KELVARA, isin });
    expect(screen.getByText('We could not find this share')).toBeOnTheScreen();
    expect(sent('GET', 'isins/')).toEqual([]);
  });

  test('says so when the share is unknown, and lets the user go', async () => {
    await open({ ...KELVARA, isin: 'NOPE' });
    expect(screen.getByText('We could not find this share')).toBeOnTheScreen();
    await act(async () => navigationRef.goBack());
    expect(route()?.name).toBe('HomeScreen');
  });

  test("doesn't let a failed holding pass for none", async () => {
    await open(KELVARA, MEERA, { path: `portfolio/${KELVARA.isin}`, status: 500 });
    await press('Try again');
    expect(screen.getByText('INVESTMENT OVERVIEW')).toBeOnTheScreen();
    expect(button('Try again')).toBeUndefined();
  });

  test('still offers the account for a transfer after a lost connection', async () => {
    const { inject } = await open(BASKET, MEERA);
    await inject('BASKETISIN01/transactions', { status: 500, times: 2 });
    await press('Bank transfer details');
    expect(alerts()).toEqual([['Bank transfer details', expect.any(String)]]);
    expect(button('Bank transfer details')).toBeEnabled();
  });

  test('has the host name the account again for a transfer that another phone has chosen', async () => {
    const { inject, sent } = await open(BASKET, MEERA);
    const choices = () =>
      sent('POST', '').filter(({ url }) => /transactions.PVM/.test(url.pathname));
    expect(choices()).toEqual([]);
    await inject('transactions/PVM', { body: { success: true, data: {} } }); // the details of the order
    await inject('transactions/PVM', { body: { success: false, message: 'Not now' } });
    await press('Bank transfer details');
    expect(alerts()).toEqual([
      ['Bank transfer details', expect.stringContaining('on the phone on which you ordered')],
    ]);
    await press('Bank transfer details');
    expect(screen.getByText('SAHB0000777')).toBeOnTheScreen();
    await press('Close');
    await press('Bank transfer details');
    expect(choices()).toHaveLength(2);
  });

  test('asks for the state of a user who comes back from the KYC', async () => {
    const { sent } = await open(KELVARA, '9000000001');
    await act(async () => navigationRef.navigate('GeneralFAQScreen'));
    await act(async () => navigationRef.goBack());
    await advance(400);
    expect(sent('GET', 'getPans')).toHaveLength(2);
  });

  test('keeps the chosen units when the status of the KYC comes late', async () => {
    await open();
    typeUnits('35');
    await act(() => store.dispatch(fetchKYCState()));
    await advance();
    expect(screen.getByLabelText('Units')).toHaveDisplayValue('35');
  });

  test("shows neither a former share's price nor its late quote", async () => {
    const { sent } = await open(RUVANTA);
    respondLate('getPrice', 3000);
    typeUnits('50');
    await advance(600);
    await act(async () => navigationRef.navigate(PAGE, ONDIRA)); // with the same minimum
    await advance();
    const figures = () => screen.getAllByText(/^₹/).map(({ props }) => props.children);
    const before = figures();
    await advance(3000);
    expect(figures()).toEqual(before);
    expect(screen.getByLabelText('Units')).toHaveDisplayValue('25');
    expect(sent('GET', `${ONDIRA.isin}/prices`).map(({ url }) => url.search)).toContainEqual(
      expect.stringContaining('units=25'),
    );
  });

  test('sends an intent for a share that is not on sale yet, and shows the reply', async () => {
    const { sent } = await open(ILAVYA);
    await press('Notify Me!');
    expect(sent('POST', `intent/${ILAVYA.isin}`).map(({ body }) => body)).toEqual([
      expect.objectContaining({ status: true, units: 200, amount: expect.any(Number) }),
    ]);
    await press('OK');
    expect(button('OK')).toBeUndefined();
  });
});

describe('leaving', () => {
  const goBack = () => act(async () => navigationRef.goBack());

  test('is questioned every time, until the user confirms', async () => {
    await open();
    await goBack();
    fireEvent.press(screen.getByRole('button', { name: 'No' }));
    expect(route()?.name).toBe(PAGE);
    await goBack();
    await press('Yes');
    expect(route()?.name).toBe('HomeScreen');
    expect(events()).toEqual(['US_Asset_Page_Back_Continue', 'US_Asset_Page_Back_Discontinue']);
  });

  test('is only logged for a user who has ordered the share', async () => {
    await open(KELVARA, MEERA);
    await goBack();
    expect([route()?.name, ...events()]).toEqual(['HomeScreen', 'US_Asset_Page_Back']);
  });

  test.each(['transactions', 'checkpoints/status'])(
    'is not questioned while %s is missing: the user may have invested',
    async (path) => {
      await open(KELVARA, MEERA, { path, status: 500, times: 9 });
      await goBack();
      expect(route()?.name).toBe('HomeScreen');
    },
  );

  test('by a sign-out is not questioned', async () => {
    await open();
    await act(async () => NavigationService.reset());
    expect([route()?.name, ...events()]).toEqual(['LoginScreen']);
  });
});

describe('a purchase', () => {
  test('is paid with the amount of the ordered units, even if their quote failed', async () => {
    const { inject, orders } = await open();
    await inject('/prices', { status: 500 });
    typeUnits('20');
    await startSigning();
    await answerSigning('Sign');
    expect(orders()).toEqual([expect.objectContaining({ units: 20 })]);
    expect(route()).toMatchObject({ name: 'PaymentModeScreen', params: { amount: 23_600 } });
  });

  test('orders once, although the response to the order was lost', async () => {
    const { orders } = await open();
    const createOrder = UnlistedEquityService.createOrder;
    const spy = jest.spyOn(UnlistedEquityService, 'createOrder');
    spy.mockImplementationOnce(async (request) => {
      spy.mockRestore();
      await createOrder(request);
      throw new HttpError('network');
    });
    await startSigning();
    expect(alerts()).toEqual([['', expect.stringContaining('Unable to connect')]]);
    await press('Proceed to Digio');
    expect(screen.getByLabelText('Documents to sign')).toBeOnTheScreen();
    expect(orders()).toHaveLength(1);
  });

  test('asks only for the link again when that request was lost', async () => {
    const { inject, orders } = await open();
    await inject(LINK, { status: 500 });
    await startSigning();
    await press('Proceed to Digio');
    expect(screen.getByLabelText('Documents to sign')).toBeOnTheScreen();
    expect(orders()).toHaveLength(1);
  });

  test.each([
    [ORDERS, { success: false, message: 'Sold out.' }, 'Sold out.'],
    [ORDERS, { success: true, message: 'Order placed.' }, 'Something went wrong'],
    [LINK, { success: false }, 'Something went wrong'],
    [LINK, { success: true, data: {} }, 'Something went wrong'],
  ])('ends with an alert when %s responds %j', async (path, body, message) => {
    const { inject } = await open();
    await inject(path, { body });
    await startSigning();
    expect(alerts()).toEqual([['', message]]);
    expect(button('Proceed to Digio')).toBeUndefined();
  });

  test('fails its order when the signing page is closed, however slowly', async () => {
    await open();
    await startSigning();
    respondLate('cancelOrderStatus', 1000);
    await press('Close', 2000);
    expect(button('Status: Order Failed')).toBeDefined();
    expect(alert).not.toHaveBeenCalled();
  });

  test('leads to no payment when the signature is refused, and says so', async () => {
    await open();
    await startSigning();
    await answerSigning('Refuse to sign');
    expect(route()?.name).toBe(PAGE);
    expect(alerts()).toEqual([['', 'The signer has refused']]);
  });

  test("says nothing of its order after the signing page's own close, nor cancels it", async () => {
    await open();
    await startSigning();
    await answerSigning('Sign later');
    expect(button('Invest now')).toBeEnabled();
    expect(alert).not.toHaveBeenCalled();
    const { data: pending } = (await UnlistedEquityService.getPendingTransactionList()).data;
    expect(pending).toHaveLength(1);
  });

  test('can check a signature again when that request was lost', async () => {
    await open();
    await startSigning();
    const spy = jest.spyOn(UnlistedEquityService, 'handleDigioRedirection');
    spy.mockRejectedValueOnce(new HttpError('network'));
    await answerSigning('Sign');
    spy.mockRestore();
    expect(route()?.name).toBe(PAGE);
    act(() => alert.mock.lastCall?.[2]?.at(-1)?.onPress?.());
    await advance();
    expect(route()?.name).toBe('PaymentModeScreen');
  });

  test('blocks the page while the signature is checked, but not for ever', async () => {
    await open();
    await startSigning();
    respondLate('handleDigioRedirection', 16_000);
    await answerSigning('Sign');
    expect(screen.getByText('Checking your signature')).toBeOnTheScreen();
    await act(() => jest.advanceTimersByTimeAsync(15_000));
    expect(screen.queryByText('Checking your signature')).toBeNull();
    await advance();
    expect(route()?.name).toBe('PaymentModeScreen');
  });

  test('asks for the pending orders again if they failed to load', async () => {
    await open(KELVARA, MEERA, { path: 'portfolio/transactions', status: 500 });
    await press('Invest now', 400);
    expect(screen.getByText('Pending transaction (1)')).toBeOnTheScreen();
  });

  test('goes on without the pending orders if their host is silent', async () => {
    await open();
    const list = jest.spyOn(UnlistedEquityService, 'getPendingTransactionList');
    list.mockReturnValueOnce(new Promise(() => {}));
    await press('Invest now', 14_000);
    expect(button('Proceed to Digio')).toBeUndefined();
    await advance(2000);
    expect(button('Proceed to Digio')).toBeDefined();
  });

  test.each([
    ['a holder of shares', ARJUN, 'Proceed'],
    ['a buyer of bonds', VIKRAM, 'Proceed without benifits'],
  ])('that %s left unpaid is offered for cancelling before the next', async (_, as, label) => {
    await open(KELVARA, as);
    await startSigning();
    await answerSigning('Sign');
    await act(async () => navigationRef.goBack());
    await advance(400);
    await press('Invest now', 400);
    expect(screen.getByText('Pending transaction (1)')).toBeOnTheScreen();
    expect(button(label)).toBeDefined();
  });

  test('goes through the pending orders and the consent with the units first confirmed', async () => {
    const { orders, inject } = await open(TARVIKA, MEERA);
    await press('Invest now', 400);
    await inject('transactions', { status: 500 });
    await press('Cancel all');
    expect(alert).toHaveBeenCalledTimes(1);
    await press('Cancel all');
    const { data: pending } = (await UnlistedEquityService.getPendingTransactionList()).data;
    expect(pending).toEqual([expect.objectContaining({ paymentType: 'neft' })]); // may be paid already
    await press('Invest now', 200);
    typeUnits('900');
    await advance();
    await press('Continue');
    await press('Proceed to Digio');
    expect(orders()).toEqual([expect.objectContaining({ units: 100 })]);
  });

  test('never calls an order cancelled that has been paid meanwhile', async () => {
    await open(TARVIKA, MEERA);
    await press('Invest now', 400);
    expect(screen.getByText('Pending transaction (1)')).toBeOnTheScreen();
    const list = jest.spyOn(UnlistedEquityService, 'getPendingTransactionList');
    const { data: body, ...response } = await UnlistedEquityService.getPendingTransactionList();
    list.mockResolvedValue({ ...response, data: { ...body, data: [] } });
    await press('Cancel all');
    list.mockRestore();
    expect(alerts()).toEqual([['', expect.stringContaining('may have been paid')]]);
    expect(button('Cancel all')).toBeUndefined();
    const { data: pending } = (await UnlistedEquityService.getPendingTransactionList()).data;
    expect(pending).toHaveLength(2);
  });

  test('waits for an unconfirmed payment of the same share, and of no other', async () => {
    const { inject, sent } = await open(KELVARA, MEERA);
    await inject('pg/callback', { status: 500, times: 2 });
    const receipt = { razorpay_payment_id: 'p', razorpay_order_id: 'o', razorpay_signature: 's' };
    const order = { isin: KELVARA.isin, units: 10, name: 'Kelvara', earlierOrderIds: [] };
    const facts = [{ type: 'paid', receipt, at: Date.now() }] as const;
    await act(() => shareOrders.begin({ ...order, stage: 'payable', orderId: 'o', facts }));
    await advance();
    await press('Invest now');
    expect(sent('POST', `callback/${KELVARA.isin}`)).toHaveLength(2);
    expect(alert).toHaveBeenCalledWith('Your payment has been made', expect.any(String));
    expect(button('Cancel all')).toBeUndefined();

    await act(async () => navigationRef.navigate(PAGE, ONDIRA));
    await advance();
    await press('Invest now', 400);
    expect(button('Cancel all')).toBeDefined();
    await act(async () => navigationRef.navigate(PAGE, KELVARA));
    await advance();

    jest.setSystemTime(Date.now() + 25 * 60 * 60 * 1000); // by then it is given up
    await press('Invest now', 400);
    expect(button('Cancel all')).toBeDefined();
  });

  test('is logged once with its revenue, and "Explore" leaves the page unquestioned', async () => {
    await open(KELVARA, ARJUN, { path: 'userStates', body: { success: true, data: {} } });
    await startSigning();
    await answerSigning('Sign');
    const payment = route()?.params as RouteParams['PaymentModeScreen'];
    await act(async () => navigationRef.navigate(PAGE, KELVARA));
    act(() => payment.setShowPaymentSuccess(true));
    logEvent.mockClear();
    await press('Explore');
    expect(events()).toEqual(['US_Payment_Done', 'US_Payment_Done_KELVARA']);
    expect(logEvent.mock.lastCall?.[0].eventData).toMatchObject({ revenue: 11_800 });
    expect(route()).toMatchObject({
      name: 'HomeScreen',
      params: { segment: 'unlistedEquities', inAppReview: true },
    });
  });
});

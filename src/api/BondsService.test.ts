import { productHeader } from '@/http/productHost';
import { startSandbox } from '@/testing/sandbox';
import { BondsService } from './BondsService';
import { UserService } from './UserService';

let sandbox: ReturnType<typeof startSandbox>;

beforeEach(async () => {
  sandbox = startSandbox();
  // Kavya Rao: approved to invest, no orders yet.
  await sandbox.signIn('9000000005');
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['GET users/getPans', 'zefbonds:default', () => BondsService.getPans()],
  ['GET bonds', null, () => BondsService.getBonds()],
  ['GET pg/timeline', 'zefbonds:default', () => BondsService.getTimeline({ product: '' })],
  ['GET users/portfolio', 'zefbonds:viri0', () => BondsService.getPortfolio()],
  ['GET getPrice', 'zefbonds:', () => BondsService.getBondPrice({})],
  [
    'POST pg/callback/mld4',
    null,
    () => BondsService.sendRazorpayPayload({ product: 'mld4', data: {} }),
  ],
])('%s sends the product header %s', async (request, product, send) => {
  await send();
  const { method, url, headers } = sandbox.requests.at(-1) ?? {};
  expect(`${method} ${url?.pathname}`).toBe(request.replace(' ', ' /uat/bonds/zefbonds/'));
  expect(headers?.get('x-product')).toBe(product);
});

/** The requests that an asset's screens send. */
function flowFor(product: string) {
  const headers = productHeader(product);
  return {
    price: async (units: number) =>
      (await BondsService.getAssetPrice({ product, params: { product, units } })).data,

    amount: async (units: number) =>
      (await BondsService.getInvestmentAmount({ headers, data: { units, product } })).data,

    async order(units: number) {
      const [asset, profile, details] = await Promise.all([
        BondsService.getAsset({ product }),
        BondsService.getPans({ product }),
        UserService.getThirdPartyData(),
      ]);
      const { ISIN = '' } = asset.data.data?.[0] ?? {};
      const { custId = '', pan = '' } = profile.data.data?.[0] ?? {};
      const { demat = '' } = details.data.data ?? {};
      const data = { units, product, ISIN, custId, demat, pan };
      return (await BondsService.createOrder({ headers, data })).data;
    },

    /** Opens the e-sign page and returns the redirect URL for the given choice. */
    async sign(orderId: string, choice: 'Sign' | 'Refuse to sign') {
      const data = { orderId, Platform: 'app' as const, pan: '', email: '' };
      const link = await BondsService.getESignUrlForBonds({ headers, data });
      const page = await (await fetch(link.data.data?.eSigningUrl ?? '')).text();
      const [, url = ''] = page.match(new RegExp(`data-to="([^"]*)"[^>]*>${choice}<`)) ?? [];
      return url.replaceAll('&amp;', '&');
    },

    pay: async (result: object) =>
      (await BondsService.sendRazorpayPayload({ product, data: { platform: 'app', ...result } }))
        .data.data?.paymentStatus,

    status: async () => (await BondsService.getTimeline({ product })).data.data?.[0]?.status,
    holding: async () =>
      (await BondsService.getPortfolio({ product, params: { product } })).data.data?.pfStats,
  };
}

const asset = async (product: string) =>
  (await BondsService.getAsset({ product })).data.data?.[0] ?? { product };

test('an order is signed, paid and settled, with the right status at each step', async () => {
  const flow = flowFor('deccan2');
  const { data: price } = await flow.price(5);
  const { data: amount } = await flow.amount(5);
  const { data: order } = await flow.order(5);
  expect(amount).toMatchObject({ userAmount: price?.userAmount, isTxnAllowed: true });
  expect(order?.amountBreakup?.userAmount).toBe(price?.userAmount);
  expect(await flow.status()).toBe('Order initiated');

  const { orderId = '' } = order ?? {};
  const refused = await flow.sign(orderId, 'Refuse to sign');
  expect((await BondsService.handleDigioRedirection(refused)).data.success).toBe(false);
  const signed = await flow.sign(orderId, 'Sign');
  expect(signed.indexOf(`${BondsService.ZEF_ENDPOINT}zefbonds/digio/redirectionUrl/app?`)).toBe(0);
  expect(signed).toMatch(/&status=success&message=./);
  expect((await BondsService.handleDigioRedirection(signed)).data.data).toEqual(order);

  expect(await flow.pay({ razorpay_payment_id: 'pay_1' })).toBe('success');
  expect(await flow.status()).toBe('Payment received');
  expect(await flow.holding()).toMatchObject({ units: 0 });
  const later = Date.now() + 60_000;
  jest.spyOn(Date, 'now').mockReturnValue(later);
  expect(await flow.status()).toBe('Order processed');
  expect(await flow.holding()).toMatchObject({ units: 5, userInvestedAmnt: price?.userAmount });
});

test('a failed payment and a rejected order each show their status', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'Date'] });
  const flow = flowFor('mld4');
  for (const [units, result, status] of [
    [1, { code: 0, description: 'Payment cancelled' }, 'Payment failed'],
    [13, { razorpay_payment_id: 'pay_2' }, 'Order rejected'],
  ] as const) {
    const { data: order } = await flow.order(units);
    await BondsService.handleDigioRedirection(await flow.sign(order?.orderId ?? '', 'Sign'));
    await flow.pay(result);
    jest.runOnlyPendingTimers(); // the host decides a little later
    expect(await flow.status()).toBe(status);
  }
  jest.useRealTimers();
});

test('purchases reduce the available units until the asset is sold out', async () => {
  const flow = flowFor('suvarna3');
  expect(await flow.price(15)).toMatchObject({
    success: false,
    message: expect.stringMatching(/14/),
  });
  const { data: order } = await flow.order(14);
  await BondsService.handleDigioRedirection(await flow.sign(order?.orderId ?? '', 'Sign'));
  const { orderId = '' } = order ?? {};
  const data = { updatedOrder: { paymentType: 'NEFT' as const }, orderId };
  await BondsService.updatePaymentOrder({ headers: {}, data });

  expect(await asset('suvarna3')).toMatchObject({ soldOutTxt: '100', isTxnAllowed: false });
  expect(await flow.amount(1)).toMatchObject({ success: true, data: { isTxnAllowed: false } });
  expect(await flow.order(1)).toMatchObject({ success: false });
});

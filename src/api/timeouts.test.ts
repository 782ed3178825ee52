import '@/testing/sandbox';
import { ENVIRONMENTS } from '@/settings/environments';
import { BondsService } from './BondsService';
import { BullionsService } from './BullionsService';
import { FdService } from './FdService';
import { reportKivoPayment } from './kivoCallback';
import { NcdIpoService } from './NcdIpoService';
import { UnlistedEquityService } from './UnlistedEquityService';
import { USStocksService } from './USStocksService';

const RESPONSE_TIME_MS = 5 * 60_000;
const { main, kivo } = ENVIRONMENTS.UAT;

beforeEach(() => {
  jest.useFakeTimers();
  globalThis.fetch = (input, init) =>
    new Promise((resolve, reject) => {
      const { signal } = new Request(input, init);
      signal.addEventListener('abort', () => reject(signal.reason));
      setTimeout(() => resolve(Response.json({ success: true })), RESPONSE_TIME_MS);
    });
});
afterEach(() => jest.useRealTimers());

async function outcomeOf(request: Promise<unknown>) {
  const outcome = request.then(
    () => 'response',
    (error) => error.code,
  );
  await jest.advanceTimersByTimeAsync(RESPONSE_TIME_MS);
  return outcome;
}

const REQUESTS_WITHOUT_TIMEOUT = [
  ['bonds', BondsService, ['createOrder', 'updatePaymentOrder', 'sendRazorpayPayload', 'redeem']],
  ['public issues', NcdIpoService, ['placeBid', 'confirmBid']],
  [
    'shares',
    UnlistedEquityService,
    ['createOrder', 'updateOrder', 'updateOrderStatus', 'razorpayPaymentCallback'],
  ],
  [
    'bullion',
    BullionsService,
    [
      'createUserAccount',
      'validateQuote',
      'executeOrder',
      'initiatePayment',
      'initiatePayout',
      'createSubscription',
    ],
  ],
  ['deposits', FdService, ['getFdToken']],
  ['US stocks', USStocksService, ['initializeUser']],
] as const;

describe.each(REQUESTS_WITHOUT_TIMEOUT)('%s', (_, service, names) => {
  test.each(names)('%s waits for a slow response', async (name) => {
    expect(await outcomeOf(Reflect.get(service, name)({}))).toBe('response');
  });
});

test.each([
  ['a signed bond order', () => BondsService.handleDigioRedirection(`${main}signed`)],
  ['a signed share order', () => UnlistedEquityService.handleDigioRedirection(`${main}signed`)],
  [
    'a payment at the sister platform',
    () => reportKivoPayment({ url: `${kivo}zefbonds/pg/callback/a`, assetCode: 'a' }, {}),
  ],
])('the callback for %s waits for a slow response', async (_, send) => {
  expect(await outcomeOf(send())).toBe('response');
});

test('other requests time out', async () => {
  expect(await outcomeOf(BullionsService.getProducts())).toBe('timeout');
  expect(await outcomeOf(NcdIpoService.getBidStatus({ orderId: '1' }))).toBe('timeout');
});

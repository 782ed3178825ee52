import { startSandboxAs } from '@/testing/sandbox';
import { BondsService } from './BondsService';
import { BullionsService } from './BullionsService';
import { FdService } from './FdService';
import { NcdIpoService } from './NcdIpoService';
import { UnlistedEquityService } from './UnlistedEquityService';
import { UserService } from './UserService';

async function respondWith(path: string, body: unknown) {
  const { control } = await startSandboxAs('9000000003');
  await control('next', { path, body });
}

test('incomplete entries of a deposit keep their positions', async () => {
  await respondWith('fixedDeposits/fd', {
    data: [
      {
        product: 'A',
        returnsAndTenure: [{ tenure: 12, returns: null }],
        productTags: [{ tag: null }, { tag: 'second' }],
        highlights: [null, {}, { text: 'third' }],
      },
    ],
  });
  const offer = (await FdService.getFd()).data.data?.[0];
  expect(offer?.returnsAndTenure).toEqual([{ tenure: 12, returns: 0 }]);
  expect(offer?.productTags?.[1]?.tag).toBe('second');
  expect(offer?.highlights?.[2]?.text).toBe('third');
});

test.each([
  ['zefbonds/bonds', () => BondsService.getBonds()],
  ['fixedDeposits/fd', () => FdService.getFd()],
])('%s keeps a category in another letter case', async (path, request) => {
  await respondWith(path, { data: [{ product: 'A', category: 'Live' }] });
  expect((await request()).data.data?.[0]?.category).toBe('Live');
});

test.each([
  [Date.UTC(2026, 0, 9), '2026-01-09T00:00:00.000Z'],
  ['2026-01-09T09:42:00Z', '2026-01-09T09:42:00Z'],
])('the time of an order may be sent as %p', async (timeStamp, time) => {
  await respondWith('pg/timeline', { data: [{ timeStamp }] });
  const { data } = (await BondsService.getTimeline({ product: 'A' })).data;
  expect(data?.[0]?.timeStamp).toBe(time);
});

test('a series of an issue needs only its ISIN', async () => {
  await respondWith('zefbonds/bonds', { data: [{ product: 'A', series: [{ ISIN: 'I' }] }] });
  expect((await BondsService.getBonds()).data.data?.[0]?.series).toEqual([{ ISIN: 'I' }]);
});

test('any truthy value allows a payment type', async () => {
  await respondWith('transactions/O', { data: { allowedPaymentTypes: { upi: 1, neft: 0 } } });
  const { data } = await UnlistedEquityService.getOrderDetails({ isin: 'I', orderId: 'O' });
  expect(data.data?.allowedPaymentTypes).toEqual({ upi: true, neft: false });
});

test.each([
  ['dpList/validate', () => BondsService.validateDematNumber({ headers: {}, dpId: 'IN300214' })],
  ['ipo/status', () => NcdIpoService.getBidStatus({ orderId: 'O' })],
  ['processUser', () => UserService.processUser()],
])('%s succeeds or fails by its status, whatever the body', async (path, request) => {
  const { control } = await startSandboxAs('9000000003');
  await control('next', { path, body: 'OK' });
  await expect(request()).resolves.toEqual({ data: {} });
  await control('next', { path, status: 502, body: 'Bad gateway' });
  await expect(request()).rejects.toMatchObject({ code: 'status' });
});

test("a gateway's error page is not treated as a successful payout", async () => {
  await respondWith('payout', '<h1>Bad gateway</h1>');
  await expect(
    BullionsService.initiatePayout({ orderId: 'O', paymentReferenceId: 'R' }),
  ).rejects.toMatchObject({ code: 'badResponse' });
});

test('null deposits are a bad response, not an empty list', async () => {
  await respondWith('users/portfolio', { success: true, data: null });
  await expect(FdService.getFDCards()).rejects.toMatchObject({ code: 'badResponse' });
});

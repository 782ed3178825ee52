import { startSandbox } from '@/testing/sandbox';
import { BondsService } from './BondsService';
import { NcdIpoService } from './NcdIpoService';

const product = 'nilgiriipo1';
let sandbox: ReturnType<typeof startSandbox>;

beforeEach(async () => {
  sandbox = startSandbox();
  await sandbox.signIn('9000000005');
});

/** Places a bid; `units[i]` is the quantity for the issue's i-th series. */
async function bid(units: number[], upiId?: string) {
  const issue = (await BondsService.getAsset({ product })).data.data?.[0];
  const series = units.map((quantity, index) => ({
    ISIN: issue?.series?.[index]?.ISIN ?? '',
    units: quantity,
  }));
  const response = await NcdIpoService.placeBid({
    data: { ISIN: issue?.ISIN ?? '', series, ...(upiId && { upiId }) },
  });
  return response.data;
}

const timeline = async () => (await BondsService.getTimeline({ product })).data.data ?? [];
const statuses = async () => (await timeline()).map(({ status }) => status);

test('the bids of an application are listed separately and cancelled together', async () => {
  const { data } = await bid([10, 25], 'kavya@ybl');
  const { url, headers } = sandbox.requests.at(-1) ?? {};
  expect(url?.pathname).toBe('/uat/main/zefbonds/pg/ipo/bid');
  expect(headers?.get('x-product')).toBe('zefbonds:default');
  expect(data?.[0]?.series?.[0]).toMatchObject({ status: 'pending', applicationType: 'online' });

  const bids = await timeline();
  expect(bids.map(({ amountBreakup }) => amountBreakup?.units)).toEqual([25, 10]);
  const { orderId = '' } = bids[0] ?? {};
  await NcdIpoService.getBidStatus({ orderId });
  expect(await statuses()).toEqual(['Bid pending', 'Bid pending']);
  expect((await NcdIpoService.cancelBid({ orderId })).data.success).toBe(true);
  expect(await statuses()).toEqual(['Bid cancelled', 'Bid cancelled']);
  expect((await NcdIpoService.cancelBid({ orderId })).data.success).toBe(false);
});

test('an unknown UPI id is rejected at once, a declined mandate on the status check', async () => {
  const { success, data } = await bid([10], 'unknown@ybl');
  expect(success).toBe(true);
  expect(data?.[0]?.series?.[0]?.status).toBe('rejected');

  await bid([10], 'declined@ybl');
  expect(await statuses()).toEqual(['Bid pending', 'Bid rejected']);
  await NcdIpoService.getBidStatus({ orderId: (await timeline())[0]?.orderId ?? '' });
  expect(await statuses()).toEqual(['Bid failed', 'Bid rejected']);
});

test.each([
  ['less than ₹10,000', [9], 'kavya@ybl', false],
  ['₹5 lakh by UPI', [500], 'kavya@ybl', true],
  ['more than ₹5 lakh by UPI', [500, 1], 'kavya@ybl', false],
  ['₹10 lakh without a UPI id', [1000], undefined, false],
  ['more than ₹10 lakh on paper', [1000, 1], undefined, true],
  ['half a unit', [10.5], 'kavya@ybl', false],
])('%s', async (_, units, upiId, isAccepted) => {
  expect(await bid(units, upiId)).toMatchObject({ success: isAccepted });
});

test('at most five UPI applications can be open at a time', async () => {
  for (let count = 0; count < 5; count += 1) await bid([10], 'kavya@ybl');
  expect((await bid([10], 'kavya@ybl')).success).toBe(false);
});

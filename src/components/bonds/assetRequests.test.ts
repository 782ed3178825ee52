import { BondsService } from '@/api/BondsService';
import { getTransactions } from './assetRequests';

test("a bond's orders are listed newest first, whatever the order of the host", async () => {
  const data = ['2026-01-09T09:42:00Z', '2026-03-01T10:00:00Z'].map((timeStamp) => ({ timeStamp }));
  const response = { data: { success: true, data } };
  jest.spyOn(BondsService, 'getTimeline').mockResolvedValue(response as never);
  expect(await getTransactions('deccan2')).toEqual(data.toReversed());
});

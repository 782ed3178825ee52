import { storage } from '@/platform/storage';
import { startSandboxAs } from '@/testing/sandbox';
import { ReportsService } from './ReportsService';

afterEach(() => storage.removeItem('referrer_source'));

test('a report is a statement for reading, at a URL without the token', async () => {
  const { requests } = await startSandboxAs('9000000003');
  const period = { formattedFromDate: '01/01/2020', formattedToDate: '12/31/2099' };
  const { data } = await ReportsService.getTransactionReports(period);
  expect(requests[0]?.url.pathname).toBe('/uat/main/unlisted/equities/reports/transactions');
  expect(requests[0]?.url.search).toMatch(
    /^\?type=s3&startDate=01\/01\/2020&endDate=12\/31\/2099&token=/,
  );
  expect(requests[0]?.headers.get('x-partner')).toBe('zefwealth');

  expect(data.data).not.toContain('token');
  const file = await fetch(data.data ?? '');
  expect(file.headers.get('content-type')).toContain('text/html');
  expect(await file.text()).toContain('Maitrika Small Finance Bank');
});

test('uses the host of the product that referred the user', async () => {
  const { requests } = await startSandboxAs('9000000003');
  await storage.setItem('referrer_source', 'Stocks');
  const { data } = await ReportsService.getTaxReports();
  expect(requests[0]?.url.pathname).toBe('/uat/stocks/unlisted/equities/reports/tax');
  expect(data.success).toBe(true);
});

test('a report without a date is refused with a reason', async () => {
  await startSandboxAs('9000000003');
  const { data } = await ReportsService.getHoldingsReports({ formattedFromDate: '' });
  expect(data).toEqual({ success: false, message: 'Please choose a date.' });
});

import { apiClient } from '@/http/apiClient';
import { parseData } from '@/http/parseResponse';
import { referrerHost } from '@/http/referrerHost';
import { text } from '@/utils/schema';

const HEADERS = { 'X-partner': 'zefwealth', 'Content-Type': 'application/json' };

async function getReport(report: string) {
  const base = await referrerHost();
  return apiClient
    .get(`${base}unlisted/equities/reports/${report}`, {
      headers: HEADERS,
    })
    .then(parseData(text));
}

/** Unlisted share statements. Each response holds a file URL. Dates are "MM/DD/YYYY". */
export const ReportsService = {
  getHoldingsReports: ({ formattedFromDate }: { formattedFromDate: string }) =>
    getReport(`holdings?type=s3&date=${formattedFromDate}`),

  getTransactionReports: (period: { formattedFromDate: string; formattedToDate: string }) =>
    getReport(
      `transactions?type=s3&startDate=${period.formattedFromDate}&endDate=${period.formattedToDate}`,
    ),

  getTaxReports: () => getReport('tax?type=s3'),
};

import type { IpoSeries } from '@/api/bondRecords';
import { MISSING } from '@/utils/figures';

/** In rupees: the most that one PAN may apply for through UPI. */
export const ONLINE_LIMIT = 1_000_000;

/** By character codes, so "10" comes before "9". Series without a name come last. */
function byName({ productName: a }: IpoSeries, { productName: b }: IpoSeries): number {
  if (a === b) return 0;
  if (a === undefined || b === undefined) return a === undefined ? 1 : -1;
  return a < b ? -1 : 1;
}

export const activeSeries = (series: readonly IpoSeries[] = []) =>
  series.filter(({ isActive }) => isActive).sort(byName);

export const withUnits = (series: readonly IpoSeries[]) => series.filter(({ unit }) => unit);

export const amountOf = ({ faceValue = 0, unit = 0 }: IpoSeries) => faceValue * unit;

export const totalOf = (series: readonly IpoSeries[]) =>
  series.reduce((sum, entry) => sum + amountOf(entry), 0);

/** An online application is paid through a UPI mandate. */
export const isOnline = (series: readonly IpoSeries[]) => totalOf(series) <= ONLINE_LIMIT;

export const formatRate = (percent: number | undefined) => (percent ? `${percent}%` : MISSING);

export const formatTenure = (months: number | undefined) =>
  months ? `${months}\nmonths` : MISSING;

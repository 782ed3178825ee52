import type { IpoSeries } from '@/api/bondRecords';
import { activeSeries } from '../series';

const DEFAULT_UNITS = 10;

/** What a new bid starts from: the series of the first payout option are chosen. */
export function newDraft(offered: readonly IpoSeries[] | undefined) {
  const active = activeSeries(offered);
  const payoutOptions = [...new Set(active.flatMap(({ couponType }) => couponType ?? []))].sort();
  const [firstOption = ''] = payoutOptions;
  const series: readonly IpoSeries[] = active.map((entry) => ({
    ...entry,
    unit: entry.couponType === firstOption ? DEFAULT_UNITS : undefined,
  }));
  return { payoutOptions, firstOption, series };
}

import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import { useQuote } from '@/hooks/useQuote';
import { type Period, pointsInPeriod, toGraphPoints } from './periods';

async function getHistory(isin: string) {
  const { data } = (await UnlistedEquityService.getPrice({ isin })).data;
  if (!data) throw new Error('The response holds no price history');
  return toGraphPoints(data);
}

interface Options {
  isin: string;
  period: Period;
  /** A new value loads the history again. */
  refetch?: boolean | number;
}

/**
 * A share's prices in a period. Every change of period reloads the whole history; meanwhile, or if
 * that fails, the last one is cut to the new period.
 */
export function useUnlistedGraphData({ isin, period, refetch }: Options) {
  const history = useQuote(getHistory, isin, [period, refetch], {
    enabled: isin !== '',
    debounceMs: 0,
  });
  const filteredData = pointsInPeriod(history.lastQuote ?? [], period);
  const values = filteredData.map(({ value }) => value);
  return {
    filteredData,
    minY: values.length > 0 ? Math.min(...values) : undefined,
    maxY: values.length > 0 ? Math.max(...values) : undefined,
    loading: history.isLoading,
    error: history.error,
    refetch: history.reload,
  };
}

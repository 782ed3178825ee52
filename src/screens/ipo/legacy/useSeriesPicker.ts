/*
 * Loads an issue's series for one payout option at a time and keeps them, so that going back to a
 * filled option sends no request. Units live inside the rows, while ticks are kept apart as ISINs,
 * and the picked rows are put together from both on a render. A tick therefore holds across a
 * change of option, but units can be set just for rows of the option on show.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { getAssetOfType } from '@/components/bonds/assetRequests';
import { type SeriesRow, toRow, withUnit } from './seriesRows';

export const PAYOUTS = ['Yearly', 'Quarterly', 'Monthly'] as const;
export type Payout = (typeof PAYOUTS)[number];

const NO_ROWS: Record<Payout, SeriesRow[]> = { Yearly: [], Quarterly: [], Monthly: [] };

/**
 * A missing asset or a missing `series` gives an empty list, and a series without a coupon type
 * matches no payout.
 */
async function getRows(assetCode: string, payout: Payout) {
  const { series = [] } = (await getAssetOfType(assetCode, 'ipo')) ?? {};
  return series
    .filter(({ couponType }) => couponType?.toLowerCase() === payout.toLowerCase())
    .map(toRow);
}

/** An issue's series by payout, with the user's ticks and units. */
export function useSeriesPicker(assetCode: string) {
  const [payout, setPayout] = useState<Payout>('Yearly');
  const [rows, setRows] = useState(NO_ROWS);
  const [tickedIsins, setTickedIsins] = useState<string[]>([]);

  function load(option: Payout) {
    getRows(assetCode, option).then(
      // Of two overlapping responses, the second would wipe the units entered meanwhile.
      (loaded) => setRows((all) => (all[option].length > 0 ? all : { ...all, [option]: loaded })),
      () => {}, // already logged; another press tries again
    );
  }

  const loadFirst = useEffectEvent(() => load(payout));
  useEffect(() => loadFirst(), []);

  const isChecked = ({ ISIN }: SeriesRow) => tickedIsins.includes(ISIN);
  const allRows = Object.values(rows).flat();

  return {
    payout,
    rows: rows[payout],
    /** In the order in which they were ticked. */
    picked: tickedIsins.flatMap((ISIN) => allRows.filter((row) => row.ISIN === ISIN)),
    isChecked,
    countOf: (option: Payout) => rows[option].filter(isChecked).length,
    choose(option: Payout) {
      setPayout(option);
      // An option whose request failed or found nothing is still empty, so choosing it again sends
      // another request.
      if (rows[option].length === 0) load(option);
    },
    toggle: (ISIN: string) =>
      setTickedIsins((all) =>
        all.includes(ISIN) ? all.filter((other) => other !== ISIN) : [...all, ISIN],
      ),
    setUnit: (ISIN: string, unit: number) =>
      setRows((all) => ({
        ...all,
        [payout]: all[payout].map((row) => (row.ISIN === ISIN ? withUnit(row, unit) : row)),
      })),
  };
}

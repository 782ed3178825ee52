import type { AssetRecord } from '@/api/bondRecords';

export const FILTERS = ['live', 'upcoming', 'historical'] as const;
export type Filter = (typeof FILTERS)[number];

/** Keeps the order of the list, which the store has sorted. */
export const assetsUnder = (filter: Filter, assets: readonly AssetRecord[]): AssetRecord[] =>
  assets.filter(
    ({ isActive, showOnBrowse, showOnMobile, category }) =>
      isActive && showOnBrowse && showOnMobile && category?.toLowerCase() === filter,
  );

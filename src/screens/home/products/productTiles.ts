/*
 * Decides which product tiles a user sees and what a press on one is called in analytics. Both
 * functions are pure and accept missing values.
 */
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import type { ProductTile } from '@/store/appData';

const MAX_TILES = 4;

/**
 * An unknown user type doesn't get to see bonds.
 */
const maySeeBonds = (userType?: string): boolean => userType === 'bonds' || userType === 'generic';

/**
 * Filtering comes before cutting, so a hidden bonds tile makes room for the next one: `fd, bonds,
 * mld, fd, more` becomes `fd, mld, fd, more`.
 */
export function selectTiles(
  productCards: readonly ProductTile[] | undefined,
  userType?: string,
): ProductTile[] {
  return (productCards ?? [])
    .filter(({ productType }) => productType !== 'bonds' || maySeeBonds(userType))
    .slice(0, MAX_TILES);
}

const EVENTS = new Map([
  ['unlistedEquities', ANALYTICS_EVENTS.Home_PreIPOCard],
  ['fd', ANALYTICS_EVENTS.Home_FDCard],
  ['usstocks', ANALYTICS_EVENTS.Home_USStocksCard],
  ['bonds', ANALYTICS_EVENTS.Home_CBCard],
]);

/** The analytics event name for a tile press. */
export function getEventName(productType = '', title = ''): string {
  // Must come before the lookup, because `bonds` is in the map and would give the other event.
  // Types that aren't in the map are named after their title, from which only the first line break
  // is removed.
  if (productType === 'bonds' && title === 'MLDs*') return ANALYTICS_EVENTS.Home_MLDCard.eventName;
  return EVENTS.get(productType)?.eventName ?? `Home_${title.replace('\n', '')}`;
}

import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import type { ProductTile } from '@/store/appData';
import { hasPage } from '../tabs/tabs';

const MOST = 4;

/** Bonds are only for users who came for them, or for everything. */
const maySeeBonds = (userType?: string): boolean => userType === 'bonds' || userType === 'generic';

export function selectTiles(
  productCards: readonly ProductTile[] | undefined,
  userType?: string,
): ProductTile[] {
  return (productCards ?? [])
    .filter(({ productType }) => productType !== 'bonds' || maySeeBonds(userType))
    .filter(({ productType = '' }) => hasPage(productType))
    .slice(0, MOST);
}

const EVENTS = new Map([
  ['unlistedEquities', ANALYTICS_EVENTS.Home_PreIPOCard],
  ['fd', ANALYTICS_EVENTS.Home_FDCard],
  ['usstocks', ANALYTICS_EVENTS.Home_USStocksCard],
  ['bonds', ANALYTICS_EVENTS.Home_CBCard],
]);

/** What a press on the tile is called in reports. */
export function getEventName(productType = '', title = ''): string {
  if (productType === 'bonds' && title === 'MLDs*') return ANALYTICS_EVENTS.Home_MLDCard.eventName;
  return EVENTS.get(productType)?.eventName ?? `Home_${title.replace('\n', '')}`;
}

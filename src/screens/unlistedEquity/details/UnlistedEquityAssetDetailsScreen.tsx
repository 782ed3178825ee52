import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { RouteOf } from '@/services/routeParams';
import { pathSegment } from '@/utils/pathSegment';
import { AssetPage } from './AssetPage';
import { UnknownShare } from './UnknownShare';

/** The page of one unlisted share or basket. */
export function UnlistedEquityAssetDetailsScreen() {
  const { params } = useRoute<RouteOf<'UnlistedEquityAssetDetailsScreen'>>();
  const { isin = '', assetCode = '', category = '' } = params ?? {};
  // The payment screens may return without an ISIN; the page then keeps its share.
  const [shown, setShown] = useState({ isin, assetCode });
  if (isin && isin !== shown.isin) setShown({ isin, assetCode });

  if (!pathSegment(shown.isin)) return <UnknownShare />;
  // The key drops the units, the quote and late responses when another share takes the page.
  return <AssetPage key={shown.isin} {...shown} category={category} />;
}

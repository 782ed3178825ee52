import { useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/services/routeParams';
import { OfferPage } from './OfferPage';

/** The page of one fixed deposit. */
export function UpSwingScreen() {
  const { assetCode = '' } = useRoute<RouteOf<'UpSwingScreen'>>().params ?? {};
  // The key closes what was opened on the page of another offer.
  return <OfferPage key={assetCode} assetCode={assetCode} />;
}

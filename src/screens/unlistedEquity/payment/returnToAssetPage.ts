/*
 * Leads from the payment screens back to the share's page and then triggers its success message
 * through a callback in the route params. The navigation comes first, and the callback follows
 * after a wait of half a second.
 */
import type { NavigationProp } from '@react-navigation/native';
import { waitSignedIn } from '@/http/signOutWatch';
import type { RouteParams } from '@/services/routeParams';

const SUCCESS_SHEET_DELAY_MS = 500;

type Order = Partial<
  Pick<RouteParams['NEFTStepsScreen'], 'assetDetails' | 'setShowPaymentSuccess'>
>;

/** Closes the payment screens, and has the share's page show that the order is placed. */
export async function returnToAssetPage(
  navigation: Pick<NavigationProp<RouteParams>, 'navigate'>,
  { assetDetails = {}, setShowPaymentSuccess }: Order,
): Promise<void> {
  const { category = '', ISIN: isin = '', product: assetCode = '' } = assetDetails;
  navigation.navigate('UnlistedEquityAssetDetailsScreen', { category, isin, assetCode });
  // Skipped if the wait doesn't report a signed-in user, or no callback was passed.
  if (await waitSignedIn(SUCCESS_SHEET_DELAY_MS)) setShowPaymentSuccess?.(true);
}

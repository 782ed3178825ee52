import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import type { OfferBanner, UserStateRecord } from '@/api/userRecords';
import { respond } from '../http';
import { kycOf } from '../kyc/record';
import { isSettled } from '../orders';
import { createRouter } from '../router';
import { shareAssets } from '../shares/catalogue';
import { shareOrdersOf } from '../shares/orders';
import { currentUser } from '../signIn';
import { urlsOf } from '../urls';
import { nextStep } from './nextStep';

const isForSale = ({ category, showOnBrowse, enableInvestButton }: UnlistedEquityAsset) =>
  category === 'live' && showOnBrowse && enableInvestButton;

/** A banner for the asset's volume discount, if it has one. */
function offerBannerFor(asset: UnlistedEquityAsset): OfferBanner[] {
  const { company, category, ISIN: isin, product: productCode, staggeredPrice = [] } = asset;
  const [from, , discount] = staggeredPrice.at(-1) ?? [];
  if (!discount) return [];
  return [
    {
      isVisible: isForSale(asset),
      title: `Up to ${Math.round(discount * 1000) / 10}% off ${company?.displayName}`,
      subTitle: `Buy ${from} shares or more in one order`,
      appRedirectionUrl: { params: { category, isin, productCode } },
    },
  ];
}

/** The card after a payment: other shares after the first purchase, referrals after the second. */
function afterPayment(
  purchases: number,
  others: UnlistedEquityAsset[],
): UserStateRecord['nextAction'] {
  if (purchases === 0) return { showCard: 'productCard', txnData: others.slice(0, 3) };
  return purchases === 1 ? { showCard: 'referralCard', txnData: [] } : undefined;
}

/** The user's next step, offer banners and suggested shares. */
export const userStates = createRouter().get('/userStates', async (context) => {
  const person = await currentUser(context);
  const orders = shareOrdersOf(person);
  const assets = shareAssets(urlsOf(context));
  const forSale = assets.filter((asset) => isForSale(asset) && !asset.isBasket);
  const owned = new Set(orders.map(({ ISIN }) => ISIN));
  const others = forSale.filter(({ ISIN = '' }) => !owned.has(ISIN));
  const record: UserStateRecord = {
    ...nextStep(kycOf(person), orders),
    offerBanner: assets.flatMap(offerBannerFor),
    stockData: others[0] ?? forSale[0],
    // Count only settled orders, so that the card doesn't change during the current payment.
    nextAction:
      context.req.query('currentAction') === 'paymentSuccess'
        ? afterPayment(orders.filter((order) => isSettled(order)).length, others)
        : undefined,
  };
  return respond(context, record);
});

import type { CrossSellProduct } from '@/api/userRecords';
import { waitSignedIn } from '@/http/signOutWatch';
import { logAssetEvent } from '../assetEvents';
import type { Navigation, PurchaseState } from './purchaseState';

const BEFORE_EVENTS_MS = 500;
const AFTER_EVENTS_MS = 200;

/** The ways out of the sheet that follows a payment. Each logs the payment once. */
export function createPostPaymentActions(state: PurchaseState, navigation: Navigation) {
  const { currentStep, page, goTo, pause, refresh } = state;

  /** Resolves with whether to go on. */
  async function finishPayment(productCode: string): Promise<boolean> {
    const step = currentStep();
    if (step.name !== 'postPayment') return false;
    const { asset, assetCode } = page();
    const data = { assetCode, productCode, revenue: step.revenue, currency: 'INR' };
    goTo({ name: 'pause' });
    // Not `pause`: the payment counts even if the page is left meanwhile.
    if (!(await waitSignedIn(BEFORE_EVENTS_MS))) return false;
    goTo({ name: 'ready' });
    refresh();
    logAssetEvent('unlisted_Payment_done', asset, { data });
    logAssetEvent('unlisted_Payment_done', asset, { data, suffix: `_${assetCode}` });
    return true;
  }

  return {
    async postPaymentCross() {
      const { asset, assetCode: productCode } = page();
      if (!(await finishPayment(productCode))) return;
      logAssetEvent('Post_Payment_Cross', asset, { data: { productCode } });
    },

    /** Opens a product that the sheet has suggested. */
    async onPaymentSuccess({ productDetails }: { productDetails: CrossSellProduct }) {
      const { asset, assetCode } = page();
      if (!(await finishPayment(assetCode)) || !(await pause(AFTER_EVENTS_MS))) return;
      const { product: productCode = '', ISIN: isin = '' } = productDetails;
      goTo({ name: 'ready' });
      logAssetEvent('Post_Payment_View_Details_', asset, { data: { productCode, isin } });
      const params = { category: 'live', assetCode: productCode, isin };
      navigation.navigate('UnlistedEquityAssetDetailsScreen', params);
    },

    async closeOrderPlaced(explores: boolean) {
      const productCode = page().asset?.product ?? '';
      if (!(await finishPayment(productCode)) || !(await pause(AFTER_EVENTS_MS))) return;
      goTo({ name: 'ready' });
      if (!explores) return page().requestInAppReview();
      navigation.navigate('HomeScreen', { inAppReview: true, segment: 'unlistedEquities' });
    },
  };
}

import { BullionsService } from '@/api/BullionsService';
import type { PartnerId } from '@/api/bullionRecords';
import { waitSignedIn } from '@/http/signOutWatch';
import { noteUnknownWord } from '@/platform/unknownWord';
import {
  clearOrderedWeights,
  markPortfolioOutdated,
  markPortfolioUnavailable,
  setActivePlanId,
  setActiveSubscriptions,
  setIsFetchingPortfolio,
  setIsFetchingSubscriptionPlans,
  setIsFetchingSubscriptions,
  setIsFetchingSubscriptionTransactions,
  setIsFetchingTransactions,
  setPortfolio,
  setSubscriptionPlans,
  setSubscriptionTransactions,
  setTransactions,
} from './bullions';
import { load, type Operation } from './operation';
import { mayLackOrder } from './orderedWeight';
import { plansByProduct } from './plans';
import { sameId } from './sameId';

/** Between the requests for an order that the partner shows late: after seconds, or some minutes. */
const PAUSES_MS = [3, 3, 3, 5, 5, 10, 20, 40, 80, 160, 320].map((seconds) => seconds * 1000);

export const getBullionPortfolio = (): Operation<Promise<boolean>> => (dispatch, getState) => {
  const { portfolioChanges } = getState().bullions;
  return dispatch(
    load({
      setLoading: setIsFetchingPortfolio,
      request: BullionsService.getPortfolio,
      onResponse:
        ({ data = {} }): Operation<void> =>
        () => {
          // A response from before an order would bring back what has been sold.
          if (getState().bullions.portfolioChanges === portfolioChanges) {
            dispatch(setPortfolio(data));
          }
        },
      errorLabel: 'Failed to fetch portfolio due to',
    }),
  );
};

/**
 * For use after an order. Until it has succeeded, the stored holdings must not be relied on. The
 * partner is asked again until it shows the order.
 */
export const reloadHoldings = (): Operation => async (dispatch, getState) => {
  dispatch(markPortfolioOutdated());
  const { portfolioChanges } = getState().bullions;
  const isLatest = () => getState().bullions.portfolioChanges === portfolioChanges;
  let isLoaded = await dispatch(getBullionPortfolio());
  for (const pause of PAUSES_MS) {
    if (!isLatest() || !mayLackOrder(getState().bullions)) break;
    if (!(await waitSignedIn(pause))) return;
    if (isLatest()) isLoaded = await dispatch(getBullionPortfolio());
  }
  if (!isLatest()) return;
  dispatch(clearOrderedWeights());
  if (!isLoaded) dispatch(markPortfolioUnavailable());
};

/** Also selects each product's first plan, unless the selected one is still on offer. */
export const getBullionSubscriptionPlans = () =>
  load({
    setLoading: setIsFetchingSubscriptionPlans,
    request: BullionsService.getSubscriptionPlans,
    onResponse:
      ({ subscription_plans }): Operation<void> =>
      (dispatch, getState) => {
        const plans = plansByProduct(subscription_plans ?? []);
        const { activePlanId } = getState().bullions;
        for (const [productId, offered] of Object.entries(plans)) {
          const isOffered = offered.some(({ plan_id }) => sameId(plan_id, activePlanId[productId]));
          if (offered[0] && !isOffered) {
            dispatch(setActivePlanId({ productId, planId: offered[0].plan_id }));
          }
        }
        dispatch(setSubscriptionPlans(plans));
      },
    errorLabel: 'Failed to fetch subscription plans due to',
  });

/** The partner's words for a SIP. One with another is shown neither as active nor as ended. */
const SIP_STATUSES = ['', 'active', 'paused', 'cancelled'];

let sipLoads = 0;
let latestSips = 0;

/** Fetches the user's SIPs, including cancelled ones. */
export const getActiveBullionSubscriptions = () => {
  sipLoads += 1;
  const id = sipLoads;
  return load({
    setLoading: setIsFetchingSubscriptions,
    request: BullionsService.getActiveSubscriptions,
    onResponse:
      ({ subscriptions = [] }): Operation<void> =>
      (dispatch) => {
        // A response from before would bring back a SIP that has ended.
        if (id < latestSips) return;
        latestSips = id;
        for (const { status = '' } of subscriptions) {
          if (!SIP_STATUSES.includes(status.toLowerCase())) noteUnknownWord('SIP', status);
        }
        dispatch(setActiveSubscriptions(subscriptions));
      },
    errorLabel: 'Failed to fetch active subscriptions due to',
  });
};

export const getTransactionsForBullionProduct = ({ productCode = '' }) =>
  load({
    setLoading: (isLoading) => setIsFetchingTransactions({ productCode, isLoading }),
    request: () => BullionsService.getTransactions({ productCode }),
    onResponse: ({ transactions }) =>
      setTransactions({ productCode, transactions: transactions ?? [] }),
    errorLabel: `Failed to fetch transactions for product ${productCode}`,
  });

/** For use after an order of this product. */
export const reloadAfterOrder =
  (productCode: string): Operation<void> =>
  (dispatch) => {
    void dispatch(reloadHoldings());
    void dispatch(getTransactionsForBullionProduct({ productCode }));
  };

/** Fetches the order history of a SIP plan. */
export const getTransactionsForBullionSubscription = ({ planId = '' }: { planId?: PartnerId }) =>
  load({
    setLoading: (isLoading) => setIsFetchingSubscriptionTransactions({ planId, isLoading }),
    request: () => BullionsService.getSubscriptionTransactions({ planId }),
    onResponse: ({ pagination, ...transactions }) =>
      setSubscriptionTransactions({ planId, transactions }),
    errorLabel: `Failed to fetch subscription transactions for plan ${planId}`,
  });

import { BullionsService } from '@/api/BullionsService';
import type { PartnerId } from '@/api/bullionRecords';
import {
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
import { plansByProduct } from './plans';

export const getBullionPortfolio = () =>
  load({
    setLoading: setIsFetchingPortfolio,
    ask: BullionsService.getPortfolio,
    keep: ({ data = {} }) => setPortfolio(data),
    failure: 'Failed to fetch portfolio due to',
  });

/** Also resets each product's selected plan to its first one. */
export const getBullionSubscriptionPlans = () =>
  load({
    setLoading: setIsFetchingSubscriptionPlans,
    ask: BullionsService.getSubscriptionPlans,
    keep:
      ({ subscription_plans }): Operation<void> =>
      (dispatch) => {
        const plans = plansByProduct(subscription_plans ?? []);
        for (const [productId, [first]] of Object.entries(plans)) {
          if (first) dispatch(setActivePlanId({ productId, planId: first.plan_id }));
        }
        dispatch(setSubscriptionPlans(plans));
      },
    failure: 'Failed to fetch subscription plans due to',
  });

/** Fetches the user's SIPs, including cancelled ones. */
export const getActiveBullionSubscriptions = () =>
  load({
    setLoading: setIsFetchingSubscriptions,
    ask: BullionsService.getActiveSubscriptions,
    keep: ({ subscriptions }) => setActiveSubscriptions(subscriptions ?? []),
    failure: 'Failed to fetch active subscriptions due to',
  });

export const getTransactionsForBullionProduct = ({ productCode = '' }) =>
  load({
    setLoading: (isLoading) => setIsFetchingTransactions({ productCode, isLoading }),
    ask: () => BullionsService.getTransactions({ productCode }),
    keep: ({ transactions }) => setTransactions({ productCode, transactions: transactions ?? [] }),
    failure: `Failed to fetch transactions for product ${productCode}`,
  });

/** Fetches the order history of a SIP plan. */
export const getTransactionsForBullionSubscription = ({ planId = '' }: { planId?: PartnerId }) =>
  load({
    setLoading: (isLoading) => setIsFetchingSubscriptionTransactions({ planId, isLoading }),
    ask: () => BullionsService.getSubscriptionTransactions({ planId }),
    keep: ({ pagination, ...transactions }) =>
      setSubscriptionTransactions({ planId, transactions }),
    failure: `Failed to fetch subscription transactions for plan ${planId}`,
  });

import { useState } from 'react';
import type { PartnerId } from '@/api/bullionRecords';
import { readSips, useSipList } from '@/components/bullions/sips/sipList';
import { useRequest } from '@/hooks/useRequest';
import { setActivePlanId } from '@/store/bullions/bullions';
import {
  getActiveBullionSubscriptions,
  getBullionPortfolio,
  getBullionSubscriptionPlans,
  getTransactionsForBullionSubscription,
  reloadHoldings,
} from '@/store/bullions/holdings';
import { sameId } from '@/store/bullions/sameId';
import {
  activeSipsOf,
  selectActiveProduct,
  selectSubscriptionPlans,
} from '@/store/bullions/selectors';
import { store, useAppSelector } from '@/store/store';

/** Also selects the plan with this `interval_type`, or else the first one. */
async function loadPlans(productId: PartnerId, intervalType: string): Promise<true> {
  if (!(await store.dispatch(getBullionSubscriptionPlans()))) {
    throw new Error('The SIP plans were not loaded.');
  }
  const { plans } = selectSubscriptionPlans(productId)(store.getState());
  const plan = plans.find(({ interval_type }) => intervalType && interval_type === intervalType);
  const planId = (plan ?? plans[0])?.plan_id;
  if (planId) store.dispatch(setActivePlanId({ productId, planId }));
  return true;
}

export function refreshSips(): void {
  void store.dispatch(getActiveBullionSubscriptions());
  void store.dispatch(reloadHoldings());
}

async function loadSips(): Promise<true> {
  void store.dispatch(getBullionPortfolio());
  if (!(await store.dispatch(getActiveBullionSubscriptions()))) {
    throw new Error('The SIPs were not loaded.');
  }
  return true;
}

/** The plans of the active product, and the SIP of the selected one. */
export function useSips(intervalType = '') {
  const { productId } = useAppSelector(selectActiveProduct);
  const { plans, planId } = useAppSelector(selectSubscriptionPlans(productId));
  const [plansWithHistory] = useState(() => new Set<PartnerId>());

  async function loadSipsAndHistories(id: PartnerId) {
    await loadSips();
    for (const { plan_id } of activeSipsOf(id, readSips())) {
      if (!plan_id || plansWithHistory.has(plan_id)) continue;
      plansWithHistory.add(plan_id);
      void store.dispatch(getTransactionsForBullionSubscription({ planId: plan_id }));
    }
    return true;
  }

  const sips = activeSipsOf(productId, useSipList());
  const planRequest = useRequest(loadPlans, [productId, intervalType]);
  const sipRequest = useRequest(loadSipsAndHistories, [productId]);
  const requests = [planRequest, sipRequest];

  return {
    plans,
    plan: plans.find(({ plan_id }) => sameId(plan_id, planId)),
    subscription: sips.find(({ plan_id }) => sameId(plan_id, planId)),
    isLoading: requests.some(({ isLoading }) => isLoading),
    hasFailed: requests.some(({ error }) => error !== undefined),
    reload: sipRequest.reload,
    retry() {
      for (const { error, reload } of requests) if (error) void reload();
    },
  };
}

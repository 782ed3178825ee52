/*
 * Derives what components show from the bullion slice. Small input selectors pick stored values by
 * reference, and `createSelector` computes a new result when one of these changes. A factory's
 * cache belongs to the selector that it returns, so a result keeps its identity only while that
 * same selector is reused. Missing entries become empty values, and ids are compared with `sameId`
 * where records are searched.
 */
import { createSelector } from '@reduxjs/toolkit';
import type {
  BullionOrder,
  BullionSubscription,
  BullionSubscriptionHistory,
  BullionSubscriptionPlan,
  PartnerId,
} from '@/api/bullionRecords';
import { sameId } from './sameId';
import type { BullionsState } from './state';

/**
 * Just the slice that is read here, so a test can pass an object with nothing else in it.
 */
interface State {
  bullions: BullionsState;
}

const selectSubscriptions = ({ bullions }: State) => bullions.activeSubscriptions;
const selectPlans = ({ bullions }: State) => bullions.subscriptionPlans;
const selectActivePlanId = (productId: PartnerId) => (state: State) =>
  state.bullions.activePlanId[productId] ?? '';

export const selectActiveProduct = createSelector(
  [({ bullions }: State) => bullions.products, ({ bullions }: State) => bullions.activeProductCode],
  (products, productCode) => {
    // A code that isn't in the list is still returned, with an empty name and id.
    const active = products.find(({ code }) => code === productCode);
    return {
      productCode,
      productName: active?.name ?? '',
      productId: active?.product_id ?? '',
    };
  },
);

// Selector factories for one product, plan or SIP: useAppSelector(selectPlan(planId)).

export const selectSubscriptionPlans = (productId: PartnerId) =>
  createSelector([selectActivePlanId(productId), selectPlans], (planId, plans) => ({
    planId,
    plans: plans[productId] ?? [],
  }));

/**
 * Only the stored status is lowercased, so `expected` must be in lower case. A missing status
 * becomes the text "undefined" and matches neither status used here.
 */
const hasStatus = ({ status }: BullionSubscription, expected: BullionSubscription['status']) =>
  String(status).toLowerCase() === expected;

type Sips = readonly BullionSubscription[];

/**
 * Takes the list as an argument instead of the state, so it also works on SIPs that aren't in the
 * store.
 */
export const activeSipsOf = (productId: PartnerId, sips: Sips): BullionSubscription[] =>
  sips.filter((sip) => hasStatus(sip, 'active') && sameId(sip.product_id, productId));

/** Those whose notice the user hasn't dismissed yet. */
export const cancelledSipsOf = (productId: PartnerId, sips: Sips): BullionSubscription[] =>
  sips.filter(
    (sip) => !sip.is_archived && hasStatus(sip, 'cancelled') && sameId(sip.product_id, productId),
  );

export const selectActiveSubscriptions = (productId: PartnerId) =>
  createSelector([selectActivePlanId(productId), selectSubscriptions], (planId, all) => ({
    planId,
    subscriptions: activeSipsOf(productId, all),
  }));

export const selectCancelledSubscriptions = (productId: PartnerId) =>
  createSelector([selectActivePlanId(productId), selectSubscriptions], (planId, all) => ({
    planId,
    cancelledSubscriptions: cancelledSipsOf(productId, all),
  }));

/** The active SIP of a plan. */
export const selectSubscription = (planId: PartnerId) =>
  createSelector([selectSubscriptions], (all) => {
    const running = all.find((sip) => sameId(sip.plan_id, planId) && sip.status === 'active');
    // An empty record lets callers read fields without checking for undefined first.
    const subscription: Partial<BullionSubscription> = running ?? {};
    return { subscription };
  });

/**
 * Finds a SIP whatever its status, and returns the stored record itself instead of wrapping it.
 */
export const selectSubscriptionById = (subscriptionId: PartnerId) =>
  createSelector(
    [selectSubscriptions],
    (all): Partial<BullionSubscription> =>
      all.find((sip) => sameId(sip.subscription_id, subscriptionId)) ?? {},
  );

/**
 * One shared object, because the selector below isn't memoized: a new `{}` for each call would
 * look like a change to whoever compares results by reference.
 */
const NO_HISTORY: BullionSubscriptionHistory = {};
export const selectSubscriptionTransactions =
  (planId: PartnerId) =>
  ({ bullions }: State): BullionSubscriptionHistory =>
    bullions.subscriptionTransactions[planId] ?? NO_HISTORY;

export const selectPlan = (planId: PartnerId) =>
  createSelector([selectPlans], (plans) => {
    // Plans are stored per product, so the lists are joined to search by plan id alone. The first
    // match wins.
    const found = Object.values(plans)
      .flat()
      .find(({ plan_id }) => sameId(plan_id, planId));
    const plan: Partial<BullionSubscriptionPlan> = found ?? {};
    return { plan };
  });

/**
 * The input is the prices of all products, so a change to another product's price also yields a
 * new object. A side without a price is undefined.
 */
export const selectLivePrice = (productCode: string) =>
  createSelector([({ bullions }: State) => bullions.livePrice], ({ BUY, SELL }) => ({
    livePrice: { BUY: BUY[productCode], SELL: SELL[productCode] },
  }));

/**
 * Shared for the same reason as `NO_HISTORY`, so callers must not modify it.
 */
const NO_ORDERS: BullionOrder[] = [];
export const selectTransactionsForProduct =
  (productCode: string) =>
  ({ bullions }: State): BullionOrder[] =>
    bullions.transactions[productCode] ?? NO_ORDERS;

/*
 * Runs the selectors on a hand-made state, without a store. The SIPs share a plan and a product
 * and differ in the spelling of their status and in being archived, so each result shows which of
 * these a selector heeds.
 */
import type { BullionSubscription } from '@/api/bullionRecords';
import {
  selectActiveProduct,
  selectActiveSubscriptions,
  selectCancelledSubscriptions,
  selectSubscription,
} from './selectors';
import { initialState } from './state';

const sip = (subscription_id: string, status: string, is_archived = false) =>
  ({
    subscription_id,
    status,
    is_archived,
    plan_id: 'daily',
    product_id: 'gold',
  }) as BullionSubscription;

const state = {
  bullions: {
    ...initialState,
    activeProductCode: 'XAG',
    products: [{ product_id: 'gold', code: 'XAU', name: 'Gold' }],
    activePlanId: { gold: 'daily' },
    activeSubscriptions: [
      sip('a', 'Active'),
      sip('b', 'active'),
      sip('c', 'cancelled', true),
      sip('d', 'Cancelled'),
    ],
  },
};

test('selects the SIPs of a product by status', () => {
  const ids = (sips: BullionSubscription[]) => sips.map((item) => item.subscription_id);
  const { planId, subscriptions } = selectActiveSubscriptions('gold')(state);
  // Both spellings of the active status count, in stored order.
  expect([planId, ids(subscriptions)]).toEqual(['daily', ['a', 'b']]);
  // SIP c is cancelled too, but archived, so it is left out.
  expect(ids(selectCancelledSubscriptions('gold')(state).cancelledSubscriptions)).toEqual(['d']);
  // SIP a has the same plan, but this selector compares the status exactly and passes over
  // "Active".
  expect(selectSubscription('daily')(state).subscription.subscription_id).toBe('b');
  expect(selectSubscription('weekly')(state).subscription).toEqual({});
});

// The active code is XAG, while the list holds just XAU.
test('an active product that is not in the list has neither name nor id', () => {
  const active = selectActiveProduct(state);
  expect(active).toEqual({ productCode: 'XAG', productName: '', productId: '' });
});

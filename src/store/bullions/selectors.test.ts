import type { BullionSubscription } from '@/api/bullionRecords';
import { initialState } from './fields';
import {
  selectActiveProduct,
  selectActiveSubscriptions,
  selectCancelledSubscriptions,
  selectSubscription,
} from './selectors';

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

test('the SIPs of a product by what has become of them', () => {
  const ids = (sips: BullionSubscription[]) => sips.map((each) => each.subscription_id);
  const { planId, subscriptions } = selectActiveSubscriptions('gold')(state);
  expect([planId, ids(subscriptions)]).toEqual(['daily', ['a', 'b']]);
  expect(ids(selectCancelledSubscriptions('gold')(state).cancelledSubscriptions)).toEqual(['d']);
  expect(selectSubscription('daily')(state).subscription.subscription_id).toBe('b');
  expect(selectSubscription('weekly')(state).subscription).toEqual({});
});

test('an active product that is not on offer has neither name nor id', () => {
  const active = selectActiveProduct(state);
  expect(active).toEqual({ productCode: 'XAG', productName: '', productId: '' });
});

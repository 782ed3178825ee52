import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useFlowState } from '@/hooks/useFlowState';
import { isUnsettled } from '@/services/payments/payment';
import { createPurchaseFlow } from './purchaseFlow';
import { createPurchaseState, type PurchasePage } from './purchaseState';
import type { PurchaseStep } from './purchaseStep';

/** One flow for the life of the page, so that a keystroke in the units redraws no sheet. */
export function usePurchaseFlow(page: PurchasePage) {
  const navigation = useNavigation();
  const { step, state: base } = useFlowState<PurchaseStep, PurchasePage>({ name: 'ready' }, page);
  const [state] = useState(() => createPurchaseState(base));
  const [flow] = useState(() => createPurchaseFlow(state, navigation));
  useEffect(() => navigation.addListener('focus', flow.onFocus), [navigation, flow]);
  useEffect(() => flow.onUnmount, [flow]);

  const unsettledIds = page.records
    .filter((record) => isUnsettled(record))
    .map(({ id }) => id)
    .join();
  // The clean-up runs when one of them has ended: what the page has loaded before is outdated.
  useEffect(() => (unsettledIds ? flow.onOrderSettled : undefined), [unsettledIds, flow]);
  return { step, flow };
}

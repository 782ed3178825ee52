import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { sharePayments } from '../../payment/sharePayments';
import { createFlowState, type PurchasePage } from './flowState';
import { createPurchaseFlow } from './purchaseFlow';
import type { PurchaseStep } from './purchaseStep';

/** One flow for the life of the page, so that a keystroke in the units redraws no sheet. */
export function usePurchaseFlow(page: PurchasePage) {
  const navigation = useNavigation();
  const [step, setStep] = useState<PurchaseStep>({ name: 'ready' });
  const [state] = useState(() => createFlowState(page, setStep));
  const [flow] = useState(() => createPurchaseFlow(state, navigation));
  useLayoutEffect(() => state.attach(page));
  useEffect(() => navigation.addListener('focus', flow.onFocus), [navigation, flow]);
  useEffect(() => sharePayments.onLateVerdict(state.refresh), [state]);
  return { step, flow };
}

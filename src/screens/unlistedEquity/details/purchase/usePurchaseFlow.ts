import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { createPurchaseFlow, type PurchasePage } from './purchaseFlow';
import type { PurchaseStep } from './purchaseStep';

type Host = Parameters<typeof createPurchaseFlow>[0];

/** One flow for the life of the page, so that a keystroke in the units redraws no sheet. */
function startFlow(first: PurchasePage, navigation: Host['navigation'], onStep: Host['onStep']) {
  let page = first;
  let isMounted = true;
  return {
    flow: createPurchaseFlow({ page: () => page, isMounted: () => isMounted, navigation, onStep }),
    attach(latest: PurchasePage) {
      page = latest;
      isMounted = true;
      return () => {
        isMounted = false;
      };
    },
  };
}

export function usePurchaseFlow(page: PurchasePage) {
  const navigation = useNavigation();
  const [step, setStep] = useState<PurchaseStep>({ name: 'ready' });
  const [{ flow, attach }] = useState(() => startFlow(page, navigation, setStep));
  useLayoutEffect(() => attach(page));
  useEffect(() => navigation.addListener('focus', flow.onFocus), [navigation, flow]);
  return { step, flow };
}

import { useEffect, useState, useSyncExternalStore } from 'react';
import { useFlowState } from '@/hooks/useFlowState';
import { bondPayments, findUnsettledPayment } from './bondPayments';
import type { FlowOptions } from './flowOptions';
import { createInvestFlow, type InvestPage } from './investFlow';
import type { InvestStep } from './investStep';

export function useInvestFlow(page: InvestPage, options: FlowOptions) {
  const { step, state } = useFlowState<InvestStep, InvestPage>({ name: 'ready' }, page);
  const [flow] = useState(() => createInvestFlow(state, options));

  const unreported = useSyncExternalStore(bondPayments.onChange, () =>
    findUnsettledPayment(page.asset.product),
  );
  // The clean-up runs when the payment has got its verdict, whichever page took it.
  useEffect(() => unreported && flow.onPaymentSettled, [unreported, flow]);

  return {
    flow,
    step,
    /** The receipt of a paid checkout that the server hasn't confirmed. */
    unconfirmed: step.name === 'checkout' ? undefined : unreported?.receipt,
  };
}

import { useEffect, useState } from 'react';
import { useFlowState } from '@/hooks/useFlowState';
import { createSetupFlow, type SetupPage, type SetupStep } from './setupFlow';

/** The flow belongs to the page, not to the form: a reload of the SIPs must not end a checkout. */
export function useSetupFlow(page: SetupPage) {
  const { step, state } = useFlowState<SetupStep, SetupPage>({ name: 'form' }, page);
  const [flow] = useState(() => createSetupFlow(state));
  useEffect(() => flow.leave, [flow]);
  // The plan's SIP may turn up while another one is confirmed.
  const isOutdated = step.name === 'review' && page.subscription !== undefined;
  useEffect(() => {
    if (isOutdated) flow.closeReview();
  }, [flow, isOutdated]);
  return { step, flow };
}

import { useEffect, useState } from 'react';
import { type FlowState, useFlowState } from '@/hooks/useFlowState';
import { useIsCovered } from '@/hooks/useIsCovered';
import { selectActiveProduct } from '@/store/bullions/selectors';
import { useAppSelector } from '@/store/store';
import type { OrderPage } from './orderFlow';
import { useResult } from './useResult';

/** A purchase or a sale of the active product. No price stays locked once the user has left. */
export function useOrderFlow<Step, Flow extends { releasePrice(): void; loseLock(): void }>(
  firstStep: Step,
  createFlow: (state: FlowState<Step, OrderPage>) => Flow,
  refresh?: () => void,
) {
  const product = useAppSelector(selectActiveProduct);
  const isCovered = useIsCovered();
  const { showResult, closeResult } = useResult(refresh);
  const { step, state } = useFlowState<Step, OrderPage>(firstStep, {
    product,
    isCovered,
    showResult,
  });
  const [flow] = useState(() => createFlow(state));

  useEffect(() => {
    if (isCovered) flow.releasePrice();
  }, [isCovered, flow]);
  useEffect(() => flow.releasePrice, [flow]);

  const isLocked = useAppSelector(({ bullions }) => bullions.timerId !== undefined);
  useEffect(() => {
    if (!isLocked) flow.loseLock();
  }, [isLocked, flow]);

  return { step, flow, closeResult };
}

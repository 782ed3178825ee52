import { useEffect, useState } from 'react';
import { type FlowState, useFlowState } from '@/hooks/useFlowState';
import { useIsCovered } from '@/hooks/useIsCovered';
import { selectActiveProduct } from '@/store/bullions/selectors';
import { useAppSelector } from '@/store/store';
import { useResult } from '../parts/useResult';
import type { OrderPage } from './orderFlow';

interface Form {
  /** Empties it after an order. */
  clear(): void;
  /** Reloads what an order has changed, once the user has read its result. */
  reload?(): void;
}

/** A purchase or a sale of the active product. No price stays locked once the user has left. */
export function useOrderFlow<Step, Flow extends { releasePrice(): void }>(
  firstStep: Step,
  createFlow: (state: FlowState<Step, OrderPage>) => Flow,
  { clear, reload }: Form,
) {
  const product = useAppSelector(selectActiveProduct);
  const isCovered = useIsCovered();
  const { showResult, closeResult } = useResult(reload);
  const { step, state } = useFlowState<Step, OrderPage>(firstStep, {
    product,
    isCovered,
    showResult(result) {
      clear();
      return showResult(result);
    },
  });
  const [flow] = useState(() => createFlow(state));

  useEffect(() => {
    if (isCovered) flow.releasePrice();
  }, [isCovered, flow]);
  useEffect(() => flow.releasePrice, [flow]);

  return { step, flow, closeResult };
}

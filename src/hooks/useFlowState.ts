import { useLayoutEffect, useState } from 'react';

/** The step and the page as they are now, for actions that go on after a request or a timer. */
export interface FlowState<Step, Page> {
  currentStep(): Step;
  page(): Page;
  isMounted(): boolean;
  goTo(step: Step): void;
}

function createFlowState<Step, Page>(
  firstStep: Step,
  firstPage: Page,
  onStep: (step: Step) => void,
) {
  let step = firstStep;
  let page = firstPage;
  let isMounted = true;

  const state: FlowState<Step, Page> = {
    currentStep: () => step,
    page: () => page,
    isMounted: () => isMounted,
    goTo(next) {
      step = next;
      onStep(next);
    },
  };

  function attach(latest: Page) {
    page = latest;
    isMounted = true;
    return () => {
      isMounted = false;
    };
  }
  return { state, attach };
}

/** The step to render, and a state that stays the same object for the life of the page. */
export function useFlowState<Step, Page>(firstStep: Step, page: Page) {
  const [step, setStep] = useState(firstStep);
  const [{ state, attach }] = useState(() => createFlowState<Step, Page>(firstStep, page, setStep));
  useLayoutEffect(() => attach(page));
  return { step, state };
}

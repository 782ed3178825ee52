import { type KYCStepKey, StepStatus } from '@/constants/kyc';
import { areAllStepsCompleted } from './completeness';
import type { KYCStateResult } from './kycState';
import { pagesOfStep, positionOf } from './stepOrder';

type Progress = Pick<KYCStateResult, 'kycStatus' | 'currentStep' | 'steps' | 'tpdData'>;

/** After a rejection, the wizard skips ahead to the next rejected step. */
function nextStepAfterRejection({ currentStep, steps }: Progress, target: KYCStepKey): KYCStepKey {
  const from = positionOf(currentStep);
  const to = positionOf(target);
  const isSameStep = currentStep !== null && pagesOfStep(currentStep).includes(target);
  if (isSameStep || to <= from || steps[to]?.status === StepStatus.REJECTED) return target;
  const next = steps.find(({ status }, index) => index > from && status === StepStatus.REJECTED);
  return next?.step ?? target;
}

/**
 * Moves the wizard: steps up to the current one become completed, and the target is in progress.
 */
export function moveToStep(state: Progress, target: KYCStepKey): Progress {
  const to = positionOf(target);
  if (to < 0) return state;
  if (state.kycStatus === 'REJECTED') {
    return { ...state, currentStep: nextStepAfterRejection(state, target) };
  }

  const from = positionOf(state.currentStep);
  const steps = state.steps.map((entry, index) => {
    const isPassed = index <= from && entry.status !== StepStatus.REJECTED;
    if (index === to) return { ...entry, status: StepStatus.IN_PROGRESS };
    if (index === to + 1) return { ...entry, status: StepStatus.NOT_STARTED };
    return isPassed ? { ...entry, status: StepStatus.COMPLETED } : entry;
  });
  if (!areAllStepsCompleted(steps, state.tpdData)) {
    return { ...state, kycStatus: 'IN_PROGRESS', currentStep: target, steps };
  }
  return {
    ...state,
    kycStatus: 'COMPLETED',
    currentStep: 'SUBMIT_KYC',
    steps: steps.map((entry) =>
      entry.step === 'SUBMIT_KYC' ? { ...entry, status: StepStatus.IN_PROGRESS } : entry,
    ),
  };
}

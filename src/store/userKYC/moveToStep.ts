import { type KYCStepKey, KYCSteps, StepStatus } from '@/constants/kyc';
import { areAllStepsCompleted } from './completeness';
import type { KYCStateResult } from './kycState';

type Progress = Pick<KYCStateResult, 'kycStatus' | 'currentStep' | 'steps' | 'tpdData'>;

const positionOf = (step: KYCStepKey | null): number =>
  KYCSteps.findIndex(({ key }) => key === step);

/** Steps with pages of their own, and the page that follows. */
const NEXT_PAGE: Partial<Record<KYCStepKey, KYCStepKey>> = {
  ADDRESS_VERIFICATION: 'ADDRESS_DETAILS',
  ADDRESS_DETAILS: 'ADDRESS_DOCUMENTS',
  BANK_VERIFICATION: 'BANK_PROOF',
};

/** A rejected KYC is gone through again in its rejected steps only. */
function stepOfRejected({ currentStep, steps }: Progress, wanted: KYCStepKey): KYCStepKey {
  const from = positionOf(currentStep);
  const to = positionOf(wanted);
  const isNextPage = currentStep !== null && NEXT_PAGE[currentStep] === wanted;
  if (isNextPage || to <= from || steps[to]?.status === StepStatus.REJECTED) return wanted;
  const next = steps.find(({ status }, index) => index > from && status === StepStatus.REJECTED);
  return next?.step ?? wanted;
}

/** What a move of the wizard changes: all before it counts as done, and the step itself is open. */
export function moveToStep(state: Progress, wanted: KYCStepKey): Progress {
  const to = positionOf(wanted);
  if (to < 0) return state;
  if (state.kycStatus === 'REJECTED') {
    return { ...state, currentStep: stepOfRejected(state, wanted) };
  }

  const from = positionOf(state.currentStep);
  const steps = state.steps.map((entry, index) => {
    const isPassed = index <= from && entry.status !== StepStatus.REJECTED;
    if (index === to) return { ...entry, status: StepStatus.IN_PROGRESS };
    if (index === to + 1) return { ...entry, status: StepStatus.NOT_STARTED };
    return isPassed ? { ...entry, status: StepStatus.COMPLETED } : entry;
  });
  if (!areAllStepsCompleted(steps, state.tpdData)) {
    return { ...state, kycStatus: 'IN_PROGRESS', currentStep: wanted, steps };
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

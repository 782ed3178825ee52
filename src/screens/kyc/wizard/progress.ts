import { isDigioComplete } from '@/store/userKYC/completeness';
import type { KYCStateResult, KYCStepEntry } from '@/store/userKYC/kycState';

type Progress = Pick<KYCStateResult, 'currentStep' | 'steps' | 'tpdData'>;

/** The filled share of the progress bar, from 0 to 1. It includes the current step. */
export function progressOf({ currentStep, steps, tpdData }: Progress): number {
  // Choosing how to prove the address is progress only if DigiLocker then proved it.
  const weightOf = ({ step, weight }: KYCStepEntry) =>
    step === 'ADDRESS_VERIFICATION' && !isDigioComplete(tpdData) ? 0 : weight;
  const sum = (entries: KYCStepEntry[]) =>
    entries.reduce((total, entry) => total + weightOf(entry), 0);

  const position = steps.findIndex(({ step }) => step === currentStep);
  return sum(steps.slice(0, position + 1)) / sum(steps);
}

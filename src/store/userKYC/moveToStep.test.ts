import type { KYCStepKey, StepStatus } from '@/constants/kyc';
import { listSteps } from './kycState';
import { moveToStep } from './moveToStep';

const STATUSES: Record<string, StepStatus> = {
  C: 'COMPLETED',
  P: 'IN_PROGRESS',
  '-': 'NOT_STARTED',
  R: 'REJECTED',
  V: 'IN_REVIEW',
};
const stepsOf = (marks: string) =>
  listSteps((_, position) => STATUSES[marks[position] ?? ''] ?? 'NOT_STARTED');

test.each<[KYCStepKey, KYCStepKey, string, string]>([
  ['PAN_VERIFICATION', 'BASIC_DETAILS', 'P--------', 'CP-------'],
  ['ADDRESS_DETAILS', 'ADDRESS_VERIFICATION', 'CC-P-----', 'CCP------'],
  ['LINK_DEMAT', 'LINK_DEMAT', 'CCCCCCCP-', 'CCCCCCCP-'],
  ['LINK_DEMAT', 'SUBMIT_KYC', 'CCCCCCCP-', 'CCCCCCCCP'],
])('moves from %s to %s', (currentStep, target, before, after) => {
  const state = { kycStatus: 'IN_PROGRESS', currentStep, tpdData: null } as const;
  expect(moveToStep({ ...state, steps: stepsOf(before) }, target)).toEqual({
    ...state,
    kycStatus: target === 'SUBMIT_KYC' ? 'COMPLETED' : 'IN_PROGRESS',
    currentStep: target,
    steps: stepsOf(after),
  });
});

test('once all required steps are done, every move ends at the last step', () => {
  const digioKyc = { status: 'approval_pending', aadhar: { id_number: 'xxxxxxxx4821' } } as const;
  const moved = moveToStep(
    {
      kycStatus: 'IN_PROGRESS',
      currentStep: 'ADDRESS_VERIFICATION',
      steps: stepsOf('CCP--CCC-'),
      tpdData: { digioKyc },
    },
    'ADDRESS_DETAILS',
  );
  expect(moved).toMatchObject({
    kycStatus: 'COMPLETED',
    currentStep: 'SUBMIT_KYC',
    steps: stepsOf('CCCP-CCCP'),
  });
});

test.each<[KYCStepKey, KYCStepKey, string, KYCStepKey]>([
  ['ADDRESS_VERIFICATION', 'ADDRESS_DETAILS', 'CCRRRVVRV', 'ADDRESS_DETAILS'],
  ['ADDRESS_DOCUMENTS', 'BANK_VERIFICATION', 'CCRRRVVRV', 'LINK_DEMAT'],
  ['ADDRESS_DOCUMENTS', 'BANK_VERIFICATION', 'CCRRRVVVV', 'BANK_VERIFICATION'],
  ['BANK_VERIFICATION', 'BANK_PROOF', 'CC---RRVV', 'BANK_PROOF'],
  ['BANK_VERIFICATION', 'BASIC_DETAILS', 'CC---RRVV', 'BASIC_DETAILS'],
])('a rejected KYC moves from %s on to %s', (currentStep, target, marks, reached) => {
  const state = {
    kycStatus: 'REJECTED',
    tpdData: null,
    currentStep,
    steps: stepsOf(marks),
  } as const;
  expect(moveToStep(state, target)).toEqual({ ...state, currentStep: reached });
});

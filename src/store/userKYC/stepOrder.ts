import { type KYCStepKey, KYCSteps } from '@/constants/kyc';

export const positionOf = (page: KYCStepKey | null): number =>
  KYCSteps.findIndex(({ key }) => key === page);

const orderOf = (page: KYCStepKey): number => KYCSteps[positionOf(page)]?.stepOrder ?? 0;

/** The pages of the step that this one belongs to. */
export const pagesOfStep = (page: KYCStepKey): KYCStepKey[] =>
  KYCSteps.filter(({ stepOrder }) => stepOrder === orderOf(page)).map(({ key }) => key);

/** The first page of the step that follows the one of this page. */
export const nextStep = (page: KYCStepKey): KYCStepKey =>
  KYCSteps.find(({ stepOrder }) => stepOrder > orderOf(page))?.key ?? 'SUBMIT_KYC';

import type { RejectRemark, ThirdPartyData, UserDocument } from '@/api/userRecords';
import { DocStatus, type KYCStepKey, KYCSteps, StepStatus } from '@/constants/kyc';
import { noteUnknownWord } from '@/platform/unknownWord';
import {
  areAllSet,
  areAllStepsCompleted,
  areDigioDocumentsPresent,
  hasDocument,
  isAddressDetailsComplete,
  isAddressDocumentsComplete,
  isBankVerificationComplete,
  isDematVerificationComplete,
  isDigioComplete,
} from './completeness';
import { type KYCDocument, type KYCStateResult, listSteps } from './kycState';
import { processRejectedKYC } from './processRejectedKYC';
import { positionOf } from './stepOrder';

export const markUploaded = (documents: readonly UserDocument[]): KYCDocument[] =>
  documents.map((document) => ({ ...document, status: DocStatus.UPLOADED }));

export const processSuccessfulKYC = (
  tpdData: ThirdPartyData,
  documents: readonly UserDocument[],
): KYCStateResult => ({
  kycStatus: 'SUCCESSFUL',
  currentStep: null,
  steps: listSteps(() => StepStatus.COMPLETED),
  tpdData,
  userDocs: markUploaded(documents),
});

type StepCompletion = Record<KYCStepKey, boolean>;

function getStepCompletion(
  tpdData: ThirdPartyData,
  documents: readonly UserDocument[],
): StepCompletion {
  const { pan, dob, name, gender, income, residentialStatus, bankVerified } = tpdData;
  const byDigio = isDigioComplete(tpdData);
  const hasAddress = byDigio || isAddressDetailsComplete(tpdData);
  const hasAddressProof = byDigio || isAddressDocumentsComplete(documents);
  return {
    PAN_VERIFICATION: areAllSet(pan, dob, name),
    BASIC_DETAILS: areAllSet(gender, income, residentialStatus),
    ADDRESS_VERIFICATION: byDigio
      ? areDigioDocumentsPresent(documents)
      : hasAddress && hasAddressProof,
    ADDRESS_DETAILS: hasAddress,
    ADDRESS_DOCUMENTS: hasAddressProof,
    BANK_VERIFICATION: isBankVerificationComplete(tpdData, documents),
    BANK_PROOF: bankVerified?.status === 'verified' || hasDocument(documents, 'bank'),
    LINK_DEMAT: isDematVerificationComplete(tpdData, documents, residentialStatus),
    SUBMIT_KYC: false,
  };
}

const BANK_STATUSES = ['verified', 'verification failed', 'verification under process'];

const firstMissing = (done: StepCompletion, from = 0): KYCStepKey =>
  KYCSteps.slice(from).find(({ key }) => !done[key])?.key ?? 'SUBMIT_KYC';

/** DigiLocker proves the address. */
const afterDigio = (done: StepCompletion): KYCStepKey =>
  firstMissing(done, positionOf('ADDRESS_DOCUMENTS') + 1);

/**
 * The step after the last completed one. Skipped ones are revisited at the end: the older forms save
 * steps in any order, and an incomplete KYC is refused.
 */
function afterLastDone(done: StepCompletion): KYCStepKey {
  const last = KYCSteps.findLastIndex(({ key }) => done[key]);
  const next = KYCSteps[last + 1]?.key ?? 'SUBMIT_KYC';
  return next === 'SUBMIT_KYC' ? firstMissing(done) : next;
}

export function processInProgressKYC(
  tpdData: ThirdPartyData,
  documents: readonly UserDocument[],
): KYCStateResult {
  const bankStatus = tpdData.bankVerified?.status;
  if (bankStatus && !BANK_STATUSES.includes(bankStatus)) {
    noteUnknownWord('Bank verification', bankStatus);
  }
  const done = getStepCompletion(tpdData, documents);
  const byDigio = isDigioComplete(tpdData);
  const needsAddressProof = byDigio
    ? !done.ADDRESS_VERIFICATION
    : done.ADDRESS_DETAILS && !done.ADDRESS_DOCUMENTS;

  let currentStep = byDigio ? afterDigio(done) : afterLastDone(done);
  // The demat step needs the residential status, and an incomplete KYC is refused.
  const isNearEnd = positionOf(currentStep) >= positionOf('LINK_DEMAT');
  if (isNearEnd && !done.BASIC_DETAILS) currentStep = 'BASIC_DETAILS';
  if (isNearEnd && !done.PAN_VERIFICATION) currentStep = 'PAN_VERIFICATION';
  if (needsAddressProof) currentStep = 'ADDRESS_VERIFICATION';
  if (bankStatus === 'verification failed') currentStep = 'BANK_VERIFICATION';

  return {
    kycStatus: 'IN_PROGRESS',
    currentStep,
    steps: listSteps((step) => {
      if (done[step]) return StepStatus.COMPLETED;
      const isOpen = step === currentStep || (step === 'ADDRESS_VERIFICATION' && needsAddressProof);
      return isOpen ? StepStatus.IN_PROGRESS : StepStatus.NOT_STARTED;
    }),
    tpdData,
    userDocs: markUploaded(documents),
  };
}

/** Derives the user's KYC progress. The server stores only the submitted data, not the steps. */
export function processKYCState(
  tpdData: ThirdPartyData,
  documents: readonly UserDocument[],
  isApproved: boolean,
  remarks: readonly RejectRemark[],
): KYCStateResult {
  if (isApproved) return processSuccessfulKYC(tpdData, documents);
  if (remarks.length > 0) return processRejectedKYC(tpdData, documents, remarks);
  const state = processInProgressKYC(tpdData, documents);
  const isComplete = areAllStepsCompleted(state.steps, tpdData);
  return isComplete ? { ...state, kycStatus: 'COMPLETED' } : state;
}

import type { RejectRemark, ThirdPartyData, UserDocument } from '@/api/userRecords';
import { DocStatus, DocTypes, type KYCStepKey, KYCSteps, StepStatus } from '@/constants/kyc';
import { type KYCDocument, type KYCStateResult, listSteps } from './kycState';

/** The steps that have to be done again when a document of the first one is rejected. */
const DONE_AGAIN: Partial<Record<KYCStepKey, readonly KYCStepKey[]>> = {
  ADDRESS_VERIFICATION: ['ADDRESS_VERIFICATION', 'ADDRESS_DETAILS', 'ADDRESS_DOCUMENTS'],
  BANK_VERIFICATION: ['BANK_VERIFICATION', 'BANK_PROOF'],
  LINK_DEMAT: ['LINK_DEMAT'],
};

/** One remark for each type of document: the first. */
function remarksOn(step: KYCStepKey, remarks: readonly RejectRemark[]): RejectRemark[] {
  const ofStep = remarks.filter(({ type }) => {
    const owner = DocTypes[type];
    return owner && DONE_AGAIN[owner]?.includes(step);
  });
  return ofStep.filter(({ type }, index) => ofStep.findIndex((one) => one.type === type) === index);
}

/** Remarks may name a document by another type than the one that it was uploaded as. */
const REMARK_TYPES = new Map([
  ['pan', ['pan', 'poi']],
  ['address', ['address', 'aadhar', 'aadhaar']],
]);

export const createUpdatedUserDocsWithRejection = (
  documents: readonly UserDocument[],
  remarks: readonly RejectRemark[],
): KYCDocument[] =>
  documents.map((document) => {
    const types = REMARK_TYPES.get(document.type) ?? [document.type];
    const rejectionDetails = remarks.filter(({ type }) => types.includes(type));
    return rejectionDetails.length > 0
      ? { ...document, status: DocStatus.REJECTED, rejectionDetails }
      : { ...document, status: DocStatus.UPLOADED };
  });

/** The review has turned documents down: only their steps have to be done again. */
export function processRejectedKYC(
  tpdData: ThirdPartyData,
  documents: readonly UserDocument[],
  remarks: readonly RejectRemark[],
): KYCStateResult {
  const isRejected = (step: KYCStepKey) => remarksOn(step, remarks).length > 0;
  const first = KYCSteps.findIndex(({ key }) => isRejected(key));
  const steps = listSteps((step, position) => {
    if (isRejected(step)) return StepStatus.REJECTED;
    if (step === 'PAN_VERIFICATION' || step === 'BASIC_DETAILS') return StepStatus.COMPLETED;
    return first >= 0 && position > first ? StepStatus.IN_REVIEW : StepStatus.NOT_STARTED;
  });
  return {
    kycStatus: 'REJECTED',
    currentStep: KYCSteps[first]?.key ?? null,
    steps: steps.map((entry) =>
      isRejected(entry.step)
        ? { ...entry, rejectionDetails: remarksOn(entry.step, remarks) }
        : entry,
    ),
    tpdData,
    userDocs: createUpdatedUserDocsWithRejection(documents, remarks),
  };
}

import type { RejectRemark, ThirdPartyData, UserDocument } from '@/api/userRecords';
import { DocStatus, DocTypes, type KYCStepKey, KYCSteps, StepStatus } from '@/constants/kyc';
import { ADDRESS_DOC_TYPES } from '@/constants/kycOptions';
import { noteUnknownWord } from '@/platform/unknownWord';
import { type KYCDocument, type KYCStateResult, listSteps } from './kycState';
import { pagesOfStep } from './stepOrder';

/** Reasons that are about no document. */
const GENERAL_TYPES = ['', 'signature'];

/** What no step can correct is shown where the user looks through everything, and submits it again. */
function stepOfRemark({ type }: RejectRemark): KYCStepKey {
  const step = ADDRESS_DOC_TYPES.includes(type) ? 'ADDRESS_VERIFICATION' : DocTypes[type];
  if (!step && !GENERAL_TYPES.includes(type)) noteUnknownWord('KYC remark', type);
  return step ?? 'SUBMIT_KYC';
}

/** The step's remarks, keeping only the first for each document type. */
function remarksForStep(step: KYCStepKey, remarks: readonly RejectRemark[]): RejectRemark[] {
  const stepRemarks = remarks.filter((remark) => pagesOfStep(stepOfRemark(remark)).includes(step));
  return stepRemarks.filter(
    ({ type }, index) => stepRemarks.findIndex((remark) => remark.type === type) === index,
  );
}

/** A remark may use a different type than the one that the document was uploaded as. */
const REMARK_TYPES = new Map([
  ['pan', ['pan', 'poi']],
  ['address', ['address', 'aadhar', 'aadhaar', 'voterId', 'passport']],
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

/** The state after a rejection: only the steps with rejected documents have to be redone. */
export function processRejectedKYC(
  tpdData: ThirdPartyData,
  documents: readonly UserDocument[],
  remarks: readonly RejectRemark[],
): KYCStateResult {
  const isRejected = (step: KYCStepKey) => remarksForStep(step, remarks).length > 0;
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
        ? { ...entry, rejectionDetails: remarksForStep(entry.step, remarks) }
        : entry,
    ),
    tpdData,
    userDocs: createUpdatedUserDocsWithRejection(documents, remarks),
  };
}

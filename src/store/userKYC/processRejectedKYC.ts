import type { RejectRemark, ThirdPartyData, UserDocument } from '@/api/userRecords';
import { DocStatus, DocTypes, type KYCStepKey, KYCSteps, StepStatus } from '@/constants/kyc';
import { type KYCDocument, type KYCStateResult, listSteps } from './kycState';
import { pagesOfStep } from './stepOrder';

/** The step's remarks, keeping only the first for each document type. */
function remarksForStep(step: KYCStepKey, remarks: readonly RejectRemark[]): RejectRemark[] {
  // What no step can correct is shown where the user looks through everything, and submits it again.
  const stepRemarks = remarks.filter(({ type }) =>
    pagesOfStep(DocTypes[type] ?? 'SUBMIT_KYC').includes(step),
  );
  return stepRemarks.filter(
    ({ type }, index) => stepRemarks.findIndex((remark) => remark.type === type) === index,
  );
}

/** A remark may use a different type than the one that the document was uploaded as. */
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

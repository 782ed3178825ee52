import type {
  RejectRemark,
  ThirdPartyData,
  UserDocument,
  UserStateRecord,
} from '@/api/userRecords';
import {
  type DocStatus,
  type KYCMode,
  type KYCStatus,
  type KYCStepKey,
  KYCSteps,
  StepStatus,
} from '@/constants/kyc';

export interface KYCStepEntry {
  step: KYCStepKey;
  label: string;
  stepLabel: string;
  stepCardLabel: string;
  statusTextLabel: string;
  stepOrder: number;
  weight: number;
  status: StepStatus;
  /** The reviewer's reasons for rejecting this step. */
  rejectionDetails?: RejectRemark[];
}

export interface KYCDocument extends UserDocument {
  status: DocStatus;
  rejectionDetails?: RejectRemark[];
}

/** The user's KYC progress, derived from server data. */
export interface KYCStateResult {
  kycStatus: KYCStatus;
  /** Null when there is nothing that the user can do. */
  currentStep: KYCStepKey | null;
  /** All steps, in their order. */
  steps: KYCStepEntry[];
  tpdData: ThirdPartyData | null;
  userDocs: KYCDocument[];
}

export interface KYCSliceState extends KYCStateResult {
  loading: boolean;
  /** Whether the state is that of an earlier run and hasn't been requested since. */
  isOutdated?: boolean;
  /** Whether the last load failed. */
  hasLoadFailed?: boolean;
  /**
   * Submitted, and not changed since. Unknown after a start, until the server has told the user's next
   * step.
   */
  isSubmitted?: boolean;
  /** What DigiLocker is about to send, while the address step waits for it. */
  expectedDocuments?: {
    until: number;
    /** The names of those that it will replace. */
    rejected: string[];
  };
  /** A bank account that couldn't be verified. It is saved once its proof has arrived. */
  accountToProve?: ThirdPartyData;
  /** Null in the normal step-by-step flow. */
  kycMode: KYCMode | null;
  /** The user's next step according to the server. */
  currentUserState: UserStateRecord;
}

/** Builds the ordered steps, each with the status that `statusOf` returns. */
export const listSteps = (
  statusOf: (step: KYCStepKey, position: number) => StepStatus,
): KYCStepEntry[] =>
  KYCSteps.map(({ key, ...row }, position) => ({
    step: key,
    ...row,
    status: statusOf(key, position),
  }));

/** The state of a user who hasn't started KYC. */
export const notStarted = (tpdData: ThirdPartyData | null = null): KYCStateResult => ({
  kycStatus: 'NOT_STARTED',
  currentStep: 'PAN_VERIFICATION',
  steps: listSteps(() => StepStatus.NOT_STARTED),
  tpdData,
  userDocs: [],
});

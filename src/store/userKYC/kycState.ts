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
  /** Why the review turned this step down. */
  rejectionDetails?: RejectRemark[];
}

export interface KYCDocument extends UserDocument {
  status: DocStatus;
  rejectionDetails?: RejectRemark[];
}

/** How far a user is, worked out from what the server knows. */
export interface KYCStateResult {
  kycStatus: KYCStatus;
  /** Null when there is nothing that the user can do. */
  currentStep: KYCStepKey | null;
  /** All steps, in their order. */
  steps: KYCStepEntry[];
  tpdData: ThirdPartyData | null;
  userDocs: KYCDocument[];
}

export interface KYCSection extends KYCStateResult {
  loading: boolean;
  /** Null on the usual way from step to step. */
  kycMode: KYCMode | null;
  /** The user's next step as the server tells it. */
  currentUserState: UserStateRecord;
}

/** All steps in their order, with the status that each is given. */
export const listSteps = (
  statusOf: (step: KYCStepKey, position: number) => StepStatus,
): KYCStepEntry[] =>
  KYCSteps.map(({ key, ...row }, position) => ({
    step: key,
    ...row,
    status: statusOf(key, position),
  }));

/** Somebody who has not begun yet. */
export const notStarted = (tpdData: ThirdPartyData | null = null): KYCStateResult => ({
  kycStatus: 'NOT_STARTED',
  currentStep: 'PAN_VERIFICATION',
  steps: listSteps(() => StepStatus.NOT_STARTED),
  tpdData,
  userDocs: [],
});

/**
 * The pages of the KYC in order: it decides what follows what. Those that share a `stepOrder` appear
 * to the user as one step; `weight` is a page's share of the progress bar.
 */
export const KYCSteps = [
  {
    key: 'PAN_VERIFICATION',
    label: 'Verify your PAN details',
    stepLabel: 'PAN details',
    stepCardLabel: 'PAN card',
    statusTextLabel: 'Pan',
    stepOrder: 1,
    weight: 1,
  },
  {
    key: 'BASIC_DETAILS',
    label: 'Help us get to know you better',
    stepLabel: 'Basic details',
    stepCardLabel: 'Address & Documents',
    statusTextLabel: 'Basic',
    stepOrder: 2,
    weight: 1,
  },
  {
    key: 'ADDRESS_VERIFICATION',
    label: 'Upload your documents',
    stepLabel: 'Address details',
    stepCardLabel: 'Address & Documents',
    statusTextLabel: 'Address',
    stepOrder: 3,
    weight: 1,
  },
  {
    key: 'ADDRESS_DETAILS',
    label: 'Enter your address details',
    stepLabel: 'Address details',
    stepCardLabel: 'Address details',
    statusTextLabel: 'Address details',
    stepOrder: 3,
    weight: 0.5,
  },
  {
    key: 'ADDRESS_DOCUMENTS',
    label: 'Upload address documents',
    stepLabel: 'Address Documents',
    stepCardLabel: 'Address Documents',
    statusTextLabel: 'Address Documents',
    stepOrder: 3,
    weight: 0.5,
  },
  {
    key: 'BANK_VERIFICATION',
    label: 'Link your bank account',
    stepLabel: 'Bank details',
    stepCardLabel: 'Link your bank account',
    statusTextLabel: 'Bank',
    stepOrder: 4,
    weight: 1,
  },
  {
    key: 'BANK_PROOF',
    label: 'Upload bank proof',
    stepLabel: 'Upload bank proof',
    stepCardLabel: 'Bank proof',
    statusTextLabel: 'Bank',
    stepOrder: 4,
    weight: 0.5,
  },
  {
    key: 'LINK_DEMAT',
    label: 'Link your demat account',
    stepLabel: 'Demat details',
    stepCardLabel: 'Link your demat account',
    statusTextLabel: 'Demat',
    stepOrder: 5,
    weight: 1,
  },
  {
    key: 'SUBMIT_KYC',
    label: 'Submit your KYC for approval',
    stepLabel: 'Submit KYC',
    stepCardLabel: 'Submit KYC',
    statusTextLabel: 'Submit KYC',
    stepOrder: 6,
    weight: 1,
  },
] as const;
export const STEP_COUNT = Math.max(...KYCSteps.map(({ stepOrder }) => stepOrder));
export type KYCStepKey = (typeof KYCSteps)[number]['key'];

export const StepStatus = {
  NOT_STARTED: 'NOT_STARTED',
  IN_PROGRESS: 'IN_PROGRESS',
  /** The step follows a rejected step. */
  IN_REVIEW: 'IN_REVIEW',
  COMPLETED: 'COMPLETED',
  REJECTED: 'REJECTED',
} as const;
export type StepStatus = keyof typeof StepStatus;

/** The overall KYC status. */
export const KYCStatus = {
  NOT_STARTED: 'NOT_STARTED',
  IN_PROGRESS: 'IN_PROGRESS',
  /** Every step is done; awaiting submission or review. */
  COMPLETED: 'COMPLETED',
  /** Approved. */
  SUCCESSFUL: 'SUCCESSFUL',
  IN_REVIEW: 'IN_REVIEW',
  /** Documents were rejected in review. */
  REJECTED: 'REJECTED',
} as const;
export type KYCStatus = keyof typeof KYCStatus;

/** The step that each document type belongs to. The server uses both spellings of Aadhaar. */
export const DocTypes: Partial<Record<string, KYCStepKey>> = {
  pan: 'ADDRESS_VERIFICATION',
  poi: 'ADDRESS_VERIFICATION',
  address: 'ADDRESS_VERIFICATION',
  aadhar: 'ADDRESS_VERIFICATION',
  address_1: 'ADDRESS_VERIFICATION',
  aadhaar: 'ADDRESS_VERIFICATION',
  bank: 'BANK_VERIFICATION',
  demat: 'LINK_DEMAT',
  cml: 'LINK_DEMAT',
};

export const DocStatus = {
  NOT_UPLOADED: 'NOT_UPLOADED',
  UPLOADED: 'UPLOADED',
  REJECTED: 'REJECTED',
} as const;
export type DocStatus = keyof typeof DocStatus;

/** Modes other than the normal step-by-step flow. */
export const KYCMode = {
  /** Read-only view of an approved KYC. */
  PREVIEW: 'PREVIEW',
  /** Editing the steps of a completed KYC. */
  EDIT: 'EDIT',
} as const;
export type KYCMode = keyof typeof KYCMode;

export const DigioKycStatus = {
  COMPLETED: 'approval_pending',
  NOT_COMPETED: 'requested',
} as const;
export type DigioKycStatus = (typeof DigioKycStatus)[keyof typeof DigioKycStatus];

export const ResidentStatus = {
  RESIDENT_INDIAN: 'resident_individual',
  NON_RESIDENT_INDIAN: 'non_resident_individual',
} as const;
export type ResidentStatus = (typeof ResidentStatus)[keyof typeof ResidentStatus];

/** The user's details for their KYC. Each step saves a part; the server fills in the rest. */
export interface ThirdPartyData {
  pan?: string;
  name?: string;
  /** "DD-MM-YYYY" */
  dob?: string;
  email?: string;
  phone?: string;
  gender?: 'F' | 'M' | 'O';
  /** A band from "1" to "5". */
  income?: string;
  residentialStatus?: 'resident_individual' | 'non_resident_individual';
  addressDetails?: AddressDetails;
  /** The document that proves the address; a field of that name marks it, too. */
  addressDocType?: string;
  nameInBank?: string;
  accountNumber?: string;
  ifscCode?: string;
  accountType?: string;
  bankName?: string;
  branchName?: string;
  bankVerified?: { status?: 'verified' | 'verification failed' | 'verification under process' };
  /** The 16 characters of the demat account. */
  demat?: string;
  dpName?: string;
  upiId?: string;
  digioKyc?: { status?: 'approval_pending' | 'requested'; aadhar?: { id_number?: string } };
  isDigioEnabled?: boolean;
  signedUpOn?: string;
  userInHypervergeCug?: boolean;
  ucc?: { bse?: { uccCreated?: boolean } };
  productName?: 'zefBonds';
  [marker: string]: unknown;
}

export interface AddressDetails {
  address?: string;
  localityOrPostOffice?: string;
  districtOrCity?: string;
  state?: string;
  pincode?: string;
  country?: string;
}

export interface UserDocument {
  email?: string;
  pan?: string;
  /** "pan", "poi", "address", "address_1", "aadhar", "aadhaar", "bank", "demat" or "cml". */
  type: string;
  timestamp?: string;
  /** The stored file's name. */
  data: string;
  mandateId?: object;
  partner?: string;
}

/** Why the review turned a document down. */
export interface RejectRemark {
  type: string;
  remarks?: string;
}

export interface UserProfile {
  pan?: string;
  email?: string;
  name?: string;
  phone?: string;
  /** Given to approved bond customers. */
  custId?: string;
  rejectRemarks?: RejectRemark[];
}

/** By checkpoint, whether the user has passed it. */
export type CheckpointResults = Partial<
  Record<
    | 'allDocUploadedForThirdParty'
    | 'obUserApproved'
    | 'obUserNotInvested'
    | 'obOrderAttempted'
    | 'obPaymentDone'
    | 'obOrderApproved'
    | 'obOrderRejected',
    boolean
  >
>;

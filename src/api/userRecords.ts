import type { DigioKycStatus, ResidentStatus } from '@/constants/kyc';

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
  residentialStatus?: ResidentStatus;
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
  digioKyc?: { status?: DigioKycStatus; aadhar?: { id_number?: string } };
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

/** What the server shows the user as their next step. */
export interface UserStateRecord {
  state?: 'signup' | 'panTxt' | 'pan' | 'address' | 'bank' | 'demat' | 'kyc' | 'intent';
  /** Two lines: a title and what stands under it. */
  msg?: string;
  action?: ScreenAction;
  offerBanner?: OfferBanner[];
  nextAction?: {
    /** Which card follows a payment. */
    showCard?: 'referralCard' | 'productCard';
    txnData?: CrossSellProduct[];
  };
  /** A share for somebody who has done their KYC and not invested yet. */
  stockData?: {
    /** The asset's code. */
    product?: string;
    ISIN?: string;
    category?: string;
    company?: { displayName?: string; logoUrl?: string };
    price?: { price?: number };
    minUnits?: number;
  };
}

/** Where in the app something leads. */
export interface ScreenAction {
  app?: { screen?: string; params?: Record<string, unknown> };
}

export interface OfferBanner {
  isVisible?: boolean;
  title?: string;
  subTitle?: string;
  /** The page of an unlisted share. */
  appRedirectionUrl?: { params?: { category?: string; isin?: string; productCode?: string } };
}

/** A product of any kind that is offered after a payment. */
export interface CrossSellProduct {
  /** The asset's code. */
  product?: string;
  productType?: 'unlistedEquities' | 'fd' | 'bonds' | 'mld';
  ISIN?: string;
  displayName?: string;
  logoUrl?: string;
  company?: { displayName?: string; logoUrl?: string };
  /** Of an unlisted share. */
  price?: { unitPrice?: number };
  minUnits?: number;
  /** Of a fixed deposit. */
  returnsAndTenure?: {
    returns?: number;
    womenBenefits?: number;
    seniorCitizenBenefits?: number;
  }[];
  /** Of a bond. */
  xirr?: number | string;
  /** Of a market-linked debenture. */
  maxReturns?: number | string;
}

/** Which closed products a user may see: per product a mode and what it allows. */
export type CugProducts = Record<string, { cugMode: boolean; allowed: string[] } | undefined>;

/** A milestone that the user has earned or can still earn. */
export interface MilestoneBadge {
  name?: string;
  description?: string;
  /** It has been earned. */
  active?: boolean;
  activeIcon?: string;
  inActiveIcon?: string;
  animationIcon?: string;
  /** Where it can be earned. */
  action?: ScreenAction;
}

/** Who holds a PAN, as its register knows them. */
export interface PanHolder {
  full_name?: string;
  pan?: string;
  status?: string;
}

/** A bank account that the server has added. */
export interface BankAccount {
  bankName?: string;
  branchName?: string;
  ifsc?: string;
  name?: string;
  accountType?: string;
  accountNumber?: string;
  verification?: { status?: string };
}

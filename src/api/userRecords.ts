import { BANK_ACCOUNT_TYPES } from '@/constants/bankAccountTypes';
import {
  dictionary,
  flag,
  type Infer,
  list,
  number,
  oneOf,
  record,
  required,
  type Schema,
  text,
  textOrNumber,
  unchecked,
} from '@/utils/schema';

/** Older forms save the type of a bank account as a code. */
const bankAccountTypeName: Schema<string> = (value) =>
  BANK_ACCOUNT_TYPES.find((type) => type.value === value)?.name ?? text(value);

export const addressDetailsSchema = record({
  address: text,
  localityOrPostOffice: text,
  districtOrCity: text,
  state: text,
  pincode: text,
  country: text,
});
export type AddressDetails = Infer<typeof addressDetailsSchema>;

/** The user's KYC details. Each step saves some fields; the server fills in the rest. */
export const thirdPartyDataSchema = record({
  pan: text,
  name: text,
  /** "DD-MM-YYYY" or "YYYY-MM-DD": parse it as `BIRTH_DATE_FORMATS`. */
  dob: text,
  email: text,
  phone: text,
  /** "F", "M" or "O". */
  gender: text,
  /** A band from "1" to "5". */
  income: text,
  /** A `ResidentStatus`. */
  residentialStatus: text,
  addressDetails: addressDetailsSchema,
  /** The type of the address proof. A field named after that type is set as well. */
  addressDocType: text,
  nameInBank: text,
  accountNumber: text,
  ifscCode: text,
  /** Such as "Savings Account". */
  accountType: bankAccountTypeName,
  bankName: text,
  branchName: text,
  bankVerified: record({
    /** "verified", "verification failed" or "verification under process". */
    status: text,
  }),
  /** The 16 characters of the demat account. */
  demat: text,
  dpName: text,
  upiId: text,
  /** `status` is a `DigioKycStatus`. */
  digioKyc: record({ status: text, aadhar: record({ id_number: text }) }),
  isDigioEnabled: flag,
  signedUpOn: text,
  userInHypervergeCug: flag,
  ucc: record({ bse: record({ uccCreated: flag }) }),
  /** "zefBonds". */
  productName: text,
});
export type ThirdPartyData = Infer<typeof thirdPartyDataSchema> & { [marker: string]: unknown };

export const userDocumentSchema = record({
  email: text,
  pan: text,
  /** "pan", "poi", "address", "address_1", "aadhar", "aadhaar", "bank", "demat" or "cml". */
  type: required(text),
  timestamp: text,
  /** The stored file's name. */
  data: text,
  mandateId: unchecked,
  partner: text,
});
export type UserDocument = Infer<typeof userDocumentSchema>;

/** The reviewer's reason for rejecting a document. */
export const rejectRemarkSchema = record({
  /** Empty when missing: the remark still means that the KYC was rejected. */
  type: required((value) => text(value) ?? ''),
  remarks: text,
});
export type RejectRemark = Infer<typeof rejectRemarkSchema>;

export const userProfileSchema = record({
  pan: text,
  email: text,
  name: text,
  phone: text,
  /** Assigned to approved bond customers. */
  custId: text,
  rejectRemarks: list(rejectRemarkSchema),
});
export type UserProfile = Infer<typeof userProfileSchema>;

/** Null means "not passed", which differs from a checkpoint that wasn't reported. */
const passed: Schema<boolean> = (value) => (value === undefined ? undefined : Boolean(value));

/** By checkpoint, whether the user has passed it. */
export const checkpointResultsSchema = record({
  allDocUploadedForThirdParty: passed,
  obUserApproved: passed,
  obUserNotInvested: passed,
  obOrderAttempted: passed,
  obDocSigned: passed,
  obPaymentDone: passed,
  obOrderApproved: passed,
  obOrderRejected: passed,
});
export type CheckpointResults = Infer<typeof checkpointResultsSchema>;

/** A navigation target in the app. */
export const screenActionSchema = record({
  app: record({ screen: text, params: dictionary(unchecked) }),
});

export const offerBannerSchema = record({
  isVisible: flag,
  title: text,
  subTitle: text,
  /** The page of an unlisted share. */
  appRedirectionUrl: record({ params: record({ category: text, isin: text, productCode: text }) }),
});
export type OfferBanner = Infer<typeof offerBannerSchema>;

/** A product of any kind that is offered after a payment. */
export const crossSellProductSchema = record({
  /** The asset's code. */
  product: text,
  /** "unlistedEquities", "fd", "bonds" or "mld". */
  productType: text,
  ISIN: text,
  displayName: text,
  logoUrl: text,
  company: record({ displayName: text, logoUrl: text }),
  /** Unlisted shares only. */
  price: record({ unitPrice: number }),
  minUnits: number,
  /** Fixed deposits only. */
  returnsAndTenure: list(
    record({
      returns: number,
      womenBenefits: number,
      seniorCitizenBenefits: number,
    }),
  ),
  /** Bonds only. */
  xirr: textOrNumber,
  /** Market-linked debentures only. */
  maxReturns: textOrNumber,
});
export type CrossSellProduct = Infer<typeof crossSellProductSchema>;

/** The next step that the server suggests to the user. */
export const userStateSchema = record({
  /** "signup", "panTxt", "pan", "address", "bank", "demat", "submitted", "kyc" or "intent". */
  state: text,
  /** Two lines: title and subtitle. */
  msg: text,
  action: screenActionSchema,
  offerBanner: list(offerBannerSchema),
  nextAction: record({
    /** The card to show after a payment. */
    showCard: oneOf('referralCard', 'productCard'),
    txnData: list(crossSellProductSchema),
  }),
  /** A share suggested to users who have completed KYC but not invested yet. */
  stockData: record({
    /** The asset's code. */
    product: text,
    ISIN: text,
    category: text,
    company: record({ displayName: text, logoUrl: text }),
    price: record({ price: number }),
    minUnits: number,
  }),
});
export type UserStateRecord = Infer<typeof userStateSchema>;

/** Closed user group (CUG) access, by product. */
export const cugProductsSchema = dictionary(record({ cugMode: flag, allowed: list(text) }));
export type CugProducts = Partial<Infer<typeof cugProductsSchema>>;

/** A milestone that the user has earned or can still earn. */
export const milestoneBadgeSchema = record({
  name: text,
  description: text,
  /** It has been earned. */
  active: flag,
  activeIcon: text,
  inActiveIcon: text,
  animationIcon: text,
  /** The screen where it can be earned. */
  action: screenActionSchema,
});
export type MilestoneBadge = Infer<typeof milestoneBadgeSchema>;

/** The PAN holder according to the PAN registry. */
export const panHolderSchema = record({
  full_name: text,
  pan: text,
  status: text,
});
export type PanHolder = Infer<typeof panHolderSchema>;

/** A bank account that the server has added. */
export const bankAccountSchema = record({
  bankName: text,
  branchName: text,
  ifsc: text,
  name: text,
  accountType: text,
  accountNumber: text,
  verification: record({ status: text }),
});
export type BankAccount = Infer<typeof bankAccountSchema>;

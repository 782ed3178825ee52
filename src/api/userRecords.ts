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

export const addressDetailsSchema = record({
  address: text,
  localityOrPostOffice: text,
  districtOrCity: text,
  state: text,
  pincode: text,
  country: text,
});
export type AddressDetails = Infer<typeof addressDetailsSchema>;

/** The user's details for their KYC. Each step saves a part; the server fills in the rest. */
export const thirdPartyDataSchema = record({
  pan: text,
  name: text,
  /** "DD-MM-YYYY" */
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
  /** The document that proves the address; a field of that name marks it, too. */
  addressDocType: text,
  nameInBank: text,
  accountNumber: text,
  ifscCode: text,
  accountType: text,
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

/** Why the review turned a document down. */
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
  /** Given to approved bond customers. */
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
  obPaymentDone: passed,
  obOrderApproved: passed,
  obOrderRejected: passed,
});
export type CheckpointResults = Infer<typeof checkpointResultsSchema>;

/** Where in the app something leads. */
export const screenActionSchema = record({
  app: record({ screen: text, params: dictionary(unchecked) }),
});
export type ScreenAction = Infer<typeof screenActionSchema>;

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
  /** Of an unlisted share. */
  price: record({ unitPrice: number }),
  minUnits: number,
  /** Of a fixed deposit. */
  returnsAndTenure: list(
    record({
      returns: number,
      womenBenefits: number,
      seniorCitizenBenefits: number,
    }),
  ),
  /** Of a bond. */
  xirr: textOrNumber,
  /** Of a market-linked debenture. */
  maxReturns: textOrNumber,
});
export type CrossSellProduct = Infer<typeof crossSellProductSchema>;

/** What the server shows the user as their next step. */
export const userStateSchema = record({
  /** "signup", "panTxt", "pan", "address", "bank", "demat", "kyc" or "intent". */
  state: text,
  /** Two lines: a title and what stands under it. */
  msg: text,
  action: screenActionSchema,
  offerBanner: list(offerBannerSchema),
  nextAction: record({
    /** Which card follows a payment. */
    showCard: oneOf('referralCard', 'productCard'),
    txnData: list(crossSellProductSchema),
  }),
  /** A share for somebody who has done their KYC and not invested yet. */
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

/** Which closed products a user may see: per product a mode and what it allows. */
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
  /** Where it can be earned. */
  action: screenActionSchema,
});
export type MilestoneBadge = Infer<typeof milestoneBadgeSchema>;

/** Who holds a PAN, as its register knows them. */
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

import {
  flag,
  type Infer,
  list,
  number,
  record,
  required,
  text,
  textOrNumber,
} from '@/utils/schema';

/** One of the series in which a public issue is sold. */
export const ipoSeriesSchema = record({
  ISIN: required(text),
  product: text,
  /** Such as "IV". */
  productName: text,
  displayName: text,
  isActive: flag,
  couponType: text,
  /** Percent a year. */
  couponRate: number,
  xirr: number,
  /** In months. */
  minTenure: number,
  maxTenure: number,
  principalRepayment: text,
  faceValue: number,
  /** How many the user has chosen. The server knows nothing of it. */
  unit: number,
});
export type IpoSeries = Infer<typeof ipoSeriesSchema>;

/** A bond, a market-linked debenture or a public issue on offer. */
export const assetSchema = record({
  /** Its code, by which pages and requests name it. */
  product: required(text),
  /** "bonds", "mld" or "ipo". */
  productType: text,
  productName: text,
  displayName: text,
  tagLine: text,
  issuer: text,
  ISIN: text,
  /** Where the ISIN shown differs from the one that orders name. */
  trueISIN: text,
  logoUrl: text,
  descLogoUrl: text,
  description: text,
  /** "live", "upcoming" or "historical", in any letter case. */
  category: text,
  issueCategory: text,
  isActive: flag,
  order: number,
  showOnBrowse: flag,
  showOnMobile: flag,
  /** "kivoeasy": it is bought on the sister platform. */
  source: text,
  saleTag: text,
  /** Percent, or a text such as "NA". */
  soldOutTxt: textOrNumber,

  minAmt: number,
  /** Of one order. */
  maxAmt: number,
  minUnits: number,
  stepSize: number,
  faceValue: number,
  isTxnAllowed: flag,
  enableInvestButton: flag,
  userInRfqCug: flag,
  cugMode: flag,
  userInCug: flag,

  /** How often it pays. */
  listing: text,
  couponType: text,
  principalRepayment: text,
  rating: text,
  securityCover: text,
  /** "MM/DD/YYYY" */
  maturityDate: text,
  /** Percent a year. */
  xirr: number,
  /** Of an MLD, in percent over its whole tenure. */
  minReturns: number,
  maxReturns: number,
  /** How much of the index's rise an MLD pays. */
  multiplier: number,

  highlights: list(record({ text: required(text) })),
  /** Reasons, divided by "|", each with its title before a colon; may hold markup. */
  whyInvest: text,
  aum: text,
  netWorth: text,
  marketCap: text,
  profitAfterTax: text,
  gnpa: text,
  lenderIcons: list(record({ imageUrl: required(text) })),
  companyPresentationLink: text,
  ratingRationaleUrl: text,
  productInfoMemorandum: text,
  companyFinancialsLink: text,
  prospectusLink: text,

  /** Of a public issue; these two are instants, ISO 8601. */
  openDate: text,
  closeDate: text,
  /** "MM/DD/YYYY" */
  issueDate: text,
  issueType: text,
  /** "HH:mm" */
  marketStartTime: text,
  marketEndTime: text,
  series: list(ipoSeriesSchema),
});
export type AssetRecord = Infer<typeof assetSchema>;

/** What an asset pays on one day, in rupees. */
export const couponRowSchema = record({
  /** "MM/DD/YYYY" */
  'Payment Dates': text,
  /** Principal and coupon together. */
  CouponPerMonth: number,
  principalPerMonth: number,
  justCouponPerMonth: number,
  principalPayoutAmount: number,
  justCoupon: number,
});
export type CouponRow = Infer<typeof couponRowSchema>;

/** What a number of units costs the user today. */
export const priceSchema = record({
  /** Percent a year, with the user's offer taken into account. */
  ytm: number,
  /** Of one unit. */
  Price: number,
  userAmount: number,
  /** The part of the amount that pays for interest since the last coupon. */
  accruedInterest: number,
  futureCoupons: list(couponRowSchema),
  totalAmountAtMaturity: number,
  referralBenefits: record({
    discountInPercForUser: number,
    discountForReferal: number,
    isSpecialBenefitUser: flag,
    /** Fractions. */
    perTxnRefereralSpecialBenefitLimit: number,
    perTxnRefereralBenefitLimit: number,
    specialBenefitExpiringInDays: number,
  }),
});
export type PriceRecord = Infer<typeof priceSchema>;

/** What the user is about to pay. */
export const investmentAmountSchema = record({
  units: number,
  userAmount: number,
  /** False once the asset is sold out. */
  isTxnAllowed: flag,
  /** The offer's benefit, in rupees. */
  zefAmount: number,
  referralBenefits: record({
    /** Before the benefit. */
    userAmount: number,
    discountForReferal: number,
  }),
});
export type InvestmentAmountRecord = Infer<typeof investmentAmountSchema>;

export const orderSchema = record({
  orderId: text,
  amountBreakup: record({ userAmount: number }),
  /** Of the payment gateway. */
  key_id: text,
  /** In the gateway's unit, paise. */
  amount: number,
  currency: text,
});
export type OrderRecord = Infer<typeof orderSchema>;

/** An order, or a bid for one series of a public issue. */
export const transactionSchema = record({
  orderId: text,
  /** Of a bid, the series. */
  product: text,
  productType: text,
  timeStamp: text,
  type: text,
  status: text,
  amountBreakup: record({ amount: number, units: number }),
  /** Of a bid. */
  applicationNo: text,
});
export type TransactionRecord = Infer<typeof transactionSchema>;

/** What the user holds of one asset. */
export const portfolioSchema = record({
  pfStats: record({
    /** What the units are worth today. */
    mtm: number,
    userInvestedAmnt: number,
    units: number,
    pastCoupons: list(couponRowSchema),
    futureCoupons: list(couponRowSchema),
  }),
  /** Percent a year. */
  userXirr: number,
  /** Percent. */
  absoluteReturns: number,
  txns: list(transactionSchema),
});
export type PortfolioRecord = Infer<typeof portfolioSchema>;

/** What the payment gateway's checkout is opened with. */
export interface RazorpayCheckoutOptions {
  name: string;
  description: string;
  theme: { color: string };
  image: string;
  key: string;
  amount: number;
  order_id: string;
  currency: string;
  prefill: { name: string; email: string; contact: string };
}

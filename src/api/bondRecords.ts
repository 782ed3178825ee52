import { parseDate } from '@/utils/dates';
import {
  flag,
  type Infer,
  list,
  number,
  record,
  required,
  type Schema,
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
  /** Units selected by the user. Client-side only. */
  unit: number,
});
export type IpoSeries = Infer<typeof ipoSeriesSchema>;

/** A bond, a market-linked debenture or a public issue on offer. */
export const assetSchema = record({
  /** The asset code used in routes and requests. */
  product: required(text),
  /** "bonds", "mld" or "ipo". */
  productType: text,
  productName: text,
  displayName: text,
  tagLine: text,
  issuer: text,
  ISIN: text,
  /** Set when the displayed ISIN differs from the one sent with orders. */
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
  /** Percent, or a string such as "NA". */
  soldOutTxt: textOrNumber,

  minAmt: number,
  /** Per order. */
  maxAmt: number,
  minUnits: number,
  stepSize: number,
  faceValue: number,
  isTxnAllowed: flag,
  enableInvestButton: flag,
  userInRfqCug: flag,
  cugMode: flag,
  userInCug: flag,

  /** Payout frequency. */
  listing: text,
  couponType: text,
  principalRepayment: text,
  rating: text,
  securityCover: text,
  /** "MM/DD/YYYY" */
  maturityDate: text,
  /** Percent a year. */
  xirr: number,
  /** MLD returns, in percent over the whole tenure. */
  minReturns: number,
  maxReturns: number,
  /** An MLD's participation in the index's gain. */
  multiplier: number,

  highlights: list(record({ text: required(text) })),
  /** "title: text" entries separated by "|"; may contain markup. */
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

  /** Public issues only. Open and close dates are ISO 8601 timestamps. */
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

/** One scheduled payout, in rupees. */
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

/** Today's price for a number of units. */
export const priceSchema = record({
  /** Percent a year, including the user's offer. */
  ytm: number,
  /** Per unit. */
  Price: number,
  userAmount: number,
  /** Interest accrued since the last coupon; included in the amount. */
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

/** The amount payable for an order. */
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
  /** The payment gateway's key. */
  key_id: text,
  /** In paise. */
  amount: number,
  currency: text,
});
export type OrderRecord = Infer<typeof orderSchema>;

/** Hosts may send milliseconds. */
const timeStamp: Schema<string> = (value) =>
  parseDate(number(value), 'ISO')?.toISOString() ?? text(value);

/** An order, or a bid for one series of a public issue. */
export const transactionSchema = record({
  orderId: text,
  /** For a bid, the series. */
  product: text,
  productType: text,
  /** ISO 8601 */
  timeStamp,
  type: text,
  status: text,
  amountBreakup: record({ amount: number, units: number }),
  /** Bids only. */
  applicationNo: text,
});
export type TransactionRecord = Infer<typeof transactionSchema>;

/** The user's holding in one asset. */
export const portfolioSchema = record({
  pfStats: record({
    /** Current market value. */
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

/** The realtime database's `appConf` node. `upToOfferBenefit` is display text, such as "0.5%". */
export const offerConfigSchema = record({ upToOfferBenefit: text });
export type OfferConfig = Infer<typeof offerConfigSchema>;

import type { RazorpayCheckoutOptions } from '@/platform/sdk/razorpay';
import {
  dictionary,
  flag,
  type Infer,
  list,
  number,
  oneOf,
  record,
  required,
  row,
  type Schema,
  text,
  textOrNumber,
} from '@/utils/schema';

/** Each row has one value per fiscal year, in the same order. */
export const unlistedFinancialTableSchema = record({
  fiscalYears: row(text),
  data: list(record({ title: text, values: row(textOrNumber) })),
});
export type UnlistedFinancialTable = Infer<typeof unlistedFinancialTableSchema>;

export const companyOfficerSchema = record({
  fullName: text,
  designation: text,
});
export type CompanyOfficer = Infer<typeof companyOfficerSchema>;

export const unlistedNewsItemSchema = record({
  heading: text,
  description: text,
  /** In milliseconds. */
  publishDate: textOrNumber,
  deepLink: text,
  thumbnail: text,
  order: number,
  /** Whether holders see it in their portfolio. */
  showOnPf: flag,
});
export type UnlistedNewsItem = Infer<typeof unlistedNewsItemSchema>;

const shareFields = {
  /** Baskets have a synthetic ISIN containing "BASKETISIN". */
  ISIN: text,
  displayISIN: text,
  /** The asset's code. */
  product: text,
  /** "unlistedEquities". */
  productType: text,
  category: oneOf('live', 'upcoming', 'historical'),
  isActive: flag,
  showOnBrowse: flag,
  isBasket: flag,
  productTagline: text,
  /** "unlisted", "listed" or another value. */
  shareState: text,
  company: record({
    displayName: text,
    logoUrl: text,
    sector: text,
    description: text,
    overview: text,
    shareHoldingPattern: list(record({ shareHolder: text, percentage: textOrNumber })),
  }),
  /** Per share; for a basket, the minimum investment. */
  price: record({ price: number, unitPrice: number }),
  /** Rows of min units, max units and discount (a fraction of the price). */
  staggeredPrice: list(row(number)),
  /** Rounding step for quantity-based prices. */
  priceStepSize: number,
  minUnits: number,
  maxUnits: number,
  stepSize: number,
  distribution: record({
    marketCap: textOrNumber,
    faceValue: textOrNumber,
    priceToEarningsRatio: textOrNumber,
    priceToBookRatio: textOrNumber,
    earningsPerShare: textOrNumber,
  }),
  bookValue: textOrNumber,
  debtToEquityRatio: textOrNumber,
  /** The balance sheet. */
  companyFinancials: unlistedFinancialTableSchema,
  profitAndLossTable: unlistedFinancialTableSchema,
  boardOfDirectors: list(companyOfficerSchema),
  seniorManagement: list(companyOfficerSchema),
  /** The first value of each row is the document URL. */
  annualReports: record({ data: list(record({ title: text, values: row(text) })) }),
  strengths: list(text),
  weaknesses: list(text),
  riskCategory: record({ consentRequired: flag, text }),
  /** Working days from order to settlement. */
  settlementDays: record({ isShow: flag, value: number }),
  /** "MM/DD/YYYY", for an order placed now. */
  estimatedSettlementDate: text,
  /** When false, users can't buy and can only ask to be notified. */
  isProductAvailable: flag,
  enableInvestButton: flag,
  ccpsDisclaimer: record({ title: text, link: text }),
  /** `product` is the code of another share. */
  crossSellProducts: list(record({ title: text, description: text, product: text })),
  blogs: record({ enable: flag, data: list(unlistedNewsItemSchema) }),
  offerOnShare: record({ enable: flag, text }),
};

/** An unlisted share, or a basket of several. Amounts are rupees. */
export const unlistedEquityAssetSchema = record({
  ...shareFields,
  basketConstituents: list(record(shareFields)),
});
export type UnlistedEquityAsset = Infer<typeof unlistedEquityAssetSchema>;

export type ShareCategory = NonNullable<UnlistedEquityAsset['category']>;

export const unlistedPricePointSchema = record({
  /** "MM/DD/YYYY" */
  tradeDate: required(text),
  price: required(number),
});
export type UnlistedPricePoint = Infer<typeof unlistedPricePointSchema>;

export const unlistedPriceDiffSchema = record({
  priceDiff: number,
  percDiff: number,
});
export type UnlistedPriceDiff = Infer<typeof unlistedPriceDiffSchema>;

/** The price of a number of units. If no units were sent, only the unit price is set. */
export const unlistedPriceQuoteSchema = record({
  ISIN: text,
  unitPrice: number,
  /** Before any benefit. */
  amount: number,
  benefits: record({
    total: record({ discountPerc: number, discountAmount: number, withBenefitAmount: number }),
    referralBenefits: record({ cashBackToReferralOnFirstTxn: number }),
    /** Rows of min units, max units, discount and price per share. */
    staggeredPrice: record({ priceLadder: list(row(number)) }),
  }),
  /** How a basket's order is split over its shares. */
  distribution: list(record({ ISIN: text, units: number, unitPrice: number, amount: number })),
});
export type UnlistedPriceQuote = Infer<typeof unlistedPriceQuoteSchema>;

export const unlistedTimelineStepSchema = record({
  title: text,
  /** "success", "inProgress", "pending" or "failed". */
  status: text,
  timestamp: text,
});
export type UnlistedTimelineStep = Infer<typeof unlistedTimelineStepSchema>;

const transactionFields = {
  orderId: text,
  ISIN: text,
  displayName: text,
  /** ISO date and time. */
  createdAt: text,
  /** "purchase". */
  txnType: text,
  /** Display text, such as "Order Created". */
  status: text,
  amount: number,
  amountBreakup: record({ userAmount: number }),
  benefits: record({ total: record({ userAmount: number }) }),
  units: number,
  unitPrice: number,
  paymentType: text,
  /** "MM/DD/YYYY" */
  estimatedSettlementDate: text,
  /** The reason for a rejection. */
  adminRemark: text,
  /** Keys are in step order. */
  timeline: dictionary(unlistedTimelineStepSchema),
};

export const unlistedTransactionSchema = record({
  ...transactionFields,
  /** The orders for a basket's shares. */
  basketTxns: list(record(transactionFields)),
});
export type UnlistedTransaction = Infer<typeof unlistedTransactionSchema>;

export type UnlistedPaymentType = 'upi' | 'netbanking' | 'neft';

/** Any truthy value allows a payment type, not only `true`. */
const allowed: Schema<boolean> = (value) => (value === undefined ? undefined : Boolean(value));

/** An order that is about to be paid. */
export const unlistedOrderDetailsSchema = record({
  /** "created" while the order can still be paid. */
  status: text,
  digioDocDetails: record({ agreement_status: text }),
  allowedPaymentTypes: record({ upi: allowed, netbanking: allowed, neft: allowed }),
  /** The user's registered bank account. */
  accountNumber: text,
});
export type UnlistedOrderDetails = Infer<typeof unlistedOrderDetailsSchema>;

/** The gateway order, created once the payment type is chosen. */
export const unlistedPaymentOrderSchema = record({
  /** The gateway's order id, not ours. */
  orderId: text,
  key_id: text,
  /** In paise. */
  amount: number,
  rzpOrderDetails: record({ currency: text }),
  name: text,
  email: text,
  /** Where to send a bank transfer. */
  receivers: list(record({ accountNumber: text, ifsc: text })),
});
export type UnlistedPaymentOrder = Infer<typeof unlistedPaymentOrderSchema>;

export type UnlistedCheckoutOptions = RazorpayCheckoutOptions;

export const unlistedHoldingSchema = record({
  amountInvested: number,
  /** Current market value. */
  currentMTM: number,
  profitInAmount: number,
  profitInPerc: number,
  units: number,
  /** `unitPrice` is the last traded price. */
  price: record({ units: number, unitPrice: number }),
  product: unlistedEquityAssetSchema,
});
export type UnlistedHolding = Infer<typeof unlistedHoldingSchema>;

/** Holdings by ISIN, plus a "cumulative" entry that holds only the totals. */
export const unlistedPortfolioSchema = dictionary(unlistedHoldingSchema);
export type UnlistedPortfolio = Infer<typeof unlistedPortfolioSchema>;

/** Purchases of a share by all users in the last month. */
export const unlistedPurchaseCountSchema = record({
  product: text,
  lastMonthPurchaseCount: number,
});
export type UnlistedPurchaseCount = Infer<typeof unlistedPurchaseCountSchema>;

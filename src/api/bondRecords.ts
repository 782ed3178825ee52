/** A bond, a market-linked debenture or a public issue on offer. */
export interface AssetRecord {
  /** Its code, by which pages and requests name it. */
  product: string;
  productType?: 'bonds' | 'mld' | 'ipo';
  productName?: string;
  displayName?: string;
  tagLine?: string;
  issuer?: string;
  ISIN?: string;
  /** Where the ISIN shown differs from the one that orders name. */
  trueISIN?: string;
  logoUrl?: string;
  descLogoUrl?: string;
  description?: string;
  category?: 'live' | 'upcoming' | 'historical';
  issueCategory?: string;
  isActive?: boolean;
  order?: number;
  showOnBrowse?: boolean;
  showOnMobile?: boolean;
  /** "kivoeasy": it is bought on the sister platform. */
  source?: string;
  saleTag?: string;
  /** Percent, or a text such as "NA". */
  soldOutTxt?: string | number;

  minAmt?: number;
  /** Of one order. */
  maxAmt?: number;
  minUnits?: number;
  stepSize?: number;
  faceValue?: number;
  isTxnAllowed?: boolean;
  enableInvestButton?: boolean;
  userInRfqCug?: boolean;
  cugMode?: boolean;
  userInCug?: boolean;

  /** How often it pays. */
  listing?: string;
  couponType?: string;
  principalRepayment?: string;
  rating?: string;
  securityCover?: string;
  /** "MM/DD/YYYY" */
  maturityDate?: string;
  /** Percent a year. */
  xirr?: number;
  /** Of an MLD, in percent over its whole tenure. */
  minReturns?: number;
  maxReturns?: number;
  /** How much of the index's rise an MLD pays. */
  multiplier?: number;

  highlights?: { text: string }[];
  /** Reasons, divided by "|", each with its title before a colon; may hold markup. */
  whyInvest?: string;
  aum?: string;
  netWorth?: string;
  marketCap?: string;
  profitAfterTax?: string;
  gnpa?: string;
  lenderIcons?: { imageUrl: string }[];
  companyPresentationLink?: string;
  ratingRationaleUrl?: string;
  productInfoMemorandum?: string;
  companyFinancialsLink?: string;
  prospectusLink?: string;

  /** Of a public issue; these two are instants, ISO 8601. */
  openDate?: string;
  closeDate?: string;
  /** "MM/DD/YYYY" */
  issueDate?: string;
  issueType?: string;
  /** "HH:mm" */
  marketStartTime?: string;
  marketEndTime?: string;
  series?: IpoSeries[];
}

/** One of the series in which a public issue is sold. */
export interface IpoSeries {
  ISIN: string;
  product: string;
  /** Such as "IV". */
  productName?: string;
  displayName?: string;
  isActive?: boolean;
  couponType?: string;
  /** Percent a year. */
  couponRate?: number;
  xirr?: number;
  /** In months. */
  minTenure?: number;
  maxTenure?: number;
  principalRepayment?: string;
  faceValue?: number;
  /** How many the user has chosen. The server knows nothing of it. */
  unit?: number;
}

/** What an asset pays on one day, in rupees. */
export interface CouponRow {
  /** "MM/DD/YYYY" */
  'Payment Dates': string;
  /** Principal and coupon together. */
  CouponPerMonth?: number;
  principalPerMonth?: number;
  justCouponPerMonth?: number;
  principalPayoutAmount?: number;
  justCoupon?: number;
}

/** What a number of units costs the user today. */
export interface PriceRecord {
  /** Percent a year, with the user's offer taken into account. */
  ytm?: number;
  /** Of one unit. */
  Price?: number;
  userAmount?: number;
  /** The part of the amount that pays for interest since the last coupon. */
  accruedInterest?: number;
  futureCoupons?: CouponRow[];
  totalAmountAtMaturity?: number;
  referralBenefits?: {
    discountInPercForUser?: number;
    discountForReferal?: number;
    isSpecialBenefitUser?: boolean;
    /** Fractions. */
    perTxnRefereralSpecialBenefitLimit?: number;
    perTxnRefereralBenefitLimit?: number;
    specialBenefitExpiringInDays?: number;
  };
}

/** What the user is about to pay. */
export interface InvestmentAmountRecord {
  units?: number;
  userAmount?: number;
  /** False once the asset is sold out. */
  isTxnAllowed?: boolean;
  /** The offer's benefit, in rupees. */
  zefAmount?: number;
  referralBenefits?: {
    /** Before the benefit. */
    userAmount?: number;
    discountForReferal?: number;
  };
}

export interface OrderRecord {
  orderId?: string;
  amountBreakup?: { userAmount?: number };
  /** Of the payment gateway. */
  key_id?: string;
  /** In the gateway's unit, paise. */
  amount?: number;
  currency?: string;
}

/** An order, or a bid for one series of a public issue. */
export interface TransactionRecord {
  orderId?: string;
  /** Of a bid, the series. */
  product?: string;
  productType?: AssetRecord['productType'];
  timeStamp?: string;
  type?: string;
  status?: string;
  amountBreakup?: { amount?: number; units?: number };
  /** Of a bid. */
  applicationNo?: string;
}

/** What the user holds of one asset. */
export interface PortfolioRecord {
  pfStats?: {
    /** What the units are worth today. */
    mtm?: number;
    userInvestedAmnt?: number;
    units?: number;
    pastCoupons?: CouponRow[];
    futureCoupons?: CouponRow[];
  };
  /** Percent a year. */
  userXirr?: number;
  /** Percent. */
  absoluteReturns?: number;
  txns?: TransactionRecord[];
}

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

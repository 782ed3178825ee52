/** An unlisted share, or a basket of several. Amounts are rupees. */
export interface UnlistedEquityAsset {
  /** A basket's is made up by us and contains "BASKETISIN". */
  ISIN?: string;
  displayISIN?: string;
  /** The asset's code. */
  product?: string;
  productType?: 'unlistedEquities';
  category?: ShareCategory;
  isActive?: boolean;
  showOnBrowse?: boolean;
  isBasket?: boolean;
  productTagline?: string;
  /** "unlisted", "listed" or another word. */
  shareState?: string;
  company?: {
    displayName?: string;
    logoUrl?: string;
    sector?: string;
    description?: string;
    overview?: string;
    shareHoldingPattern?: { shareHolder?: string; percentage?: number | string }[];
  };
  /** Of one share; the price of a basket is the least that can be invested in it. */
  price?: { price?: number; unitPrice?: number };
  /** Least and most units, and the discount that they bring as a fraction of the price. */
  staggeredPrice?: number[][];
  /** What prices by quantity are rounded to. */
  priceStepSize?: number;
  minUnits?: number;
  maxUnits?: number;
  stepSize?: number;
  distribution?: {
    marketCap?: number | string;
    faceValue?: number | string;
    priceToEarningsRatio?: number | string;
    priceToBookRatio?: number | string;
    earningsPerShare?: number | string;
  };
  bookValue?: number | string;
  debtToEquityRatio?: number | string;
  /** The balance sheet. */
  companyFinancials?: UnlistedFinancialTable;
  profitAndLossTable?: UnlistedFinancialTable;
  boardOfDirectors?: CompanyOfficer[];
  seniorManagement?: CompanyOfficer[];
  /** The first value of each is the document's address. */
  annualReports?: { data?: { title?: string; values?: string[] }[] };
  strengths?: string[];
  weaknesses?: string[];
  riskCategory?: { consentRequired?: boolean; text?: string };
  /** Working days from the order to the shares. */
  settlementDays?: { isShow?: boolean; value?: number };
  /** "MM/DD/YYYY", of an order placed now. */
  estimatedSettlementDate?: string;
  /** Unless it is, nobody can buy, but everybody can ask to be told. */
  isProductAvailable?: boolean;
  enableInvestButton?: boolean;
  ccpsDisclaimer?: { title?: string; link?: string };
  basketConstituents?: UnlistedEquityAsset[];
  /** `product` is the code of another share. */
  crossSellProducts?: { title?: string; description?: string; product?: string }[];
  blogs?: { enable?: boolean; data?: UnlistedNewsItem[] };
  offerOnShare?: { enable?: boolean; text?: string };
}

export type ShareCategory = 'live' | 'upcoming' | 'historical';

/** A value of each row for each year, in the order of the years. */
export interface UnlistedFinancialTable {
  fiscalYears?: string[];
  data?: { title?: string; values?: (number | string)[] }[];
}

export interface CompanyOfficer {
  fullName?: string;
  designation?: string;
}

export interface UnlistedNewsItem {
  heading?: string;
  description?: string;
  /** In milliseconds. */
  publishDate?: number | string;
  deepLink?: string;
  thumbnail?: string;
  order?: number;
  /** Whether holders see it in their portfolio. */
  showOnPf?: boolean;
}

export interface UnlistedPricePoint {
  /** "MM/DD/YYYY" */
  tradeDate: string;
  price: number;
}

export interface UnlistedPriceDiff {
  priceDiff?: number;
  percDiff?: number;
}

/** What a number of units costs. Asked for without units, only the price of one is there. */
export interface UnlistedPriceQuote {
  ISIN?: string;
  unitPrice?: number;
  /** Before any benefit. */
  amount?: number;
  benefits?: {
    total?: { discountPerc?: number; discountAmount?: number; withBenefitAmount?: number };
    referralBenefits?: { cashBackToReferralOnFirstTxn?: number };
    /** Rows of least and most units, discount, and price of a share. */
    staggeredPrice?: { priceLadder?: number[][] };
  };
  /** How a basket's order is split over its shares. */
  distribution?: { ISIN: string; units: number; unitPrice: number; amount: number }[];
}

export interface UnlistedTransaction {
  orderId?: string;
  ISIN?: string;
  displayName?: string;
  /** ISO date and time. */
  createdAt?: string;
  txnType?: 'purchase';
  /** In words, such as "Order Created". */
  status?: string;
  amount?: number;
  amountBreakup?: { userAmount?: number };
  benefits?: { total?: { userAmount?: number } };
  units?: number;
  unitPrice?: number;
  paymentType?: UnlistedPaymentType;
  /** "MM/DD/YYYY" */
  estimatedSettlementDate?: string;
  /** Why it was turned down. */
  adminRemark?: string;
  /** In the order in which the steps are taken. */
  timeline?: Record<string, UnlistedTimelineStep>;
  /** The orders for a basket's shares. */
  basketTxns?: UnlistedTransaction[];
}

export type UnlistedPaymentType = 'upi' | 'netbanking' | 'neft';

export interface UnlistedTimelineStep {
  title?: string;
  status?: 'success' | 'inProgress' | 'pending' | 'failed';
  timestamp?: string;
}

/** An order that is about to be paid. */
export interface UnlistedOrderDetails {
  /** "created" as long as it can be. */
  status?: string;
  digioDocDetails?: { agreement_status?: string };
  allowedPaymentTypes?: Partial<Record<UnlistedPaymentType, boolean>>;
  /** Of the bank account that the user registered. */
  accountNumber?: string;
}

/** What the payment gateway needs, once the way of payment is chosen. */
export interface UnlistedPaymentOrder {
  /** The gateway's own, not the order's. */
  orderId?: string;
  key_id?: string;
  /** As the gateway counts: in paise. */
  amount?: number;
  rzpOrderDetails?: { currency?: string };
  name?: string;
  email?: string;
  /** Where to send a bank transfer. */
  receivers?: { accountNumber?: string; ifsc?: string }[];
}

/** What the gateway's checkout is opened with. */
export interface UnlistedCheckoutOptions {
  name: string;
  description: string;
  theme: { color: string };
  image: string;
  key: string;
  amount: number | '';
  order_id: string;
  currency: string;
  prefill: { name: string; email: string; contact: string };
}

interface Returns {
  amountInvested?: number;
  /** What it is worth now. */
  currentMTM?: number;
  profitInAmount?: number;
  profitInPerc?: number;
}

export interface UnlistedHolding extends Returns {
  units?: number;
  /** `unitPrice` is the last one traded at. */
  price?: { units?: number; unitPrice?: number };
  product?: UnlistedEquityAsset;
}

/** Holdings by ISIN. "cumulative" stands among them with the totals, and has nothing else. */
export type UnlistedPortfolio = Partial<Record<string, UnlistedHolding>>;

/** How often everybody together bought a share in the last month. */
export interface UnlistedPurchaseCount {
  product?: string;
  lastMonthPurchaseCount?: number;
}

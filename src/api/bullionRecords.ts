/** A number that the partner may send as a text. Amounts are rupees, quantities grams. */
export type Numeric = number | string;

export type TradeSide = 'BUY' | 'SELL';

/** Whether a quantity is an amount in rupees or a weight in grams. */
export type UnitType = 'A' | 'W';

/** A quote to look at, or one that opens an order with a locked price. */
export type QuoteMode = 'CALCULATE' | 'EXECUTE';

/** What an answer may carry beside its own keys. A refusal says why. */
export interface PartnerAnswer<Data = unknown> {
  success?: boolean;
  message?: string;
  data?: Data;
}

export interface BullionProduct {
  product_id: string;
  /** "XAU" is gold, "XAG" silver. */
  code: string;
  name: string;
  image?: string;
}

/** What the user may do at the partner. */
export interface BullionKycStatus {
  /** They have an account. */
  is_registered?: boolean;
  /** Their identity is verified, which widens the limits of their SIPs. */
  is_validated?: boolean;
  is_active?: boolean;
  is_subscription_enabled?: boolean;
  is_physical_redemption_enabled?: boolean;
}

export interface BullionPricePoint {
  /** Date and time, in a form that `Date` reads. */
  date_time: string;
  /** For a gram, before tax. */
  buy_pretax: number;
}

export interface BullionPrices {
  prices?: BullionPricePoint[];
  /** What a gram costs now. */
  live_price?: number;
}

export interface BullionLimits {
  min_amount?: number;
  max_amount?: number;
}

export interface BullionQuote {
  /** The order that can be paid at this price. */
  order_id?: string;
  type?: TradeSide;
  quantity?: Numeric;
  price_per_gram?: Numeric;
  /** Before the tax of a purchase, or before what is withheld from a sale. */
  pre_tax_amount?: Numeric;
  tax_amount?: Numeric;
  /** The two halves of the tax, in percent. */
  tax1_perc?: Numeric;
  tax2_perc?: Numeric;
  /** Withheld from a sale. */
  tax3_amt?: Numeric;
  /** To pay, or to be credited. */
  total_amount?: Numeric;
  /** How long the price is locked, in milliseconds. */
  buffer_quote_validity_time?: Numeric;
  /** The most that the user can sell. */
  max_sell_amount?: Numeric;
  max_sell_quantity?: Numeric;
}

/** What a payment is started with. */
export interface BullionPaymentSession {
  payment_initiation_context?: { order_id: string; payment_session_id: string };
}

/** "SUCCESS", "PENDING", "FAILED" or another word of the gateway. */
export interface BullionPaymentState {
  payment_status?: string;
}

/** Where the money of a sale can go. */
export interface BullionPayoutAccount {
  upi_id: string;
  /** Spelt so by the partner. */
  refrence_id: string;
  /** The logo of the UPI app. */
  image_url?: string;
}

/** By payment mode, such as "upi_ids". */
export type BullionPayoutAccounts = Partial<Record<string, BullionPayoutAccount[]>>;

export interface BullionPortfolioEntry {
  total_quantity?: Numeric;
  current_amount?: Numeric;
  invested_amount?: Numeric;
  /** In percent; negative for a loss. */
  return_percentage?: Numeric;
  /** In rupees. */
  returns?: Numeric;
}

/** By product code; "ALL" sums them. */
export type BullionPortfolio = Partial<Record<string, BullionPortfolioEntry>>;

/** An amount for users whose identity is verified, and one for all others. */
export interface SipAmounts {
  kyced?: number;
  non_kyced?: number;
}

export interface BullionSubscriptionPlan {
  plan_id: string;
  product_id: string;
  plan_name: string;
  interval_type: 'day' | 'week' | 'month';
  minimum_sip_amounts?: SipAmounts;
  maximum_sip_amounts?: SipAmounts;
  allow_pause_action?: boolean;
  allow_resume_action?: boolean;
  allow_cancel_action?: boolean;
  is_active: boolean;
  /** The lowest comes first. */
  display_priority?: number;
}

/** A SIP of the user. */
export interface BullionSubscription {
  subscription_id: string;
  plan_id: string;
  product_id: string;
  plan_name: string;
  amount: Numeric;
  status: 'active' | 'paused' | 'cancelled';
  /** "DD-MM-YYYY" */
  start_date?: string;
  /** "DD-MM-YYYY", or "-" when there is none. */
  next_sip_date?: string;
  /** The user has read that it was cancelled. */
  is_archived?: boolean;
}

/** What starts the mandate of a new SIP. */
export interface BullionSubscriptionSession {
  subscription_context?: { subscription_session_id: string; subscription_id: string };
}

export interface BullionOrderStep {
  status: string;
  timestamp?: string;
}

export interface BullionOrder {
  order_id: string;
  product_code: string;
  created_at?: string;
  transaction_type: 'BUY' | 'SELL' | 'REDEEM';
  /** "recurring" for an order of a SIP. */
  investment_mode?: string;
  plan_details?: { name?: string };
  interval_type?: string;
  quantity_in_grams?: Numeric;
  amount?: Numeric;
  /** With "accepted" in it, the order has an invoice. */
  order_status?: string;
  payment_status?: string;
  order_timeline?: BullionOrderStep[];
}

/** An order as the history of its SIP tells it. */
export type BullionSubscriptionOrder = Pick<
  BullionOrder,
  'order_id' | 'created_at' | 'order_status' | 'amount' | 'order_timeline'
> & { quantity?: Numeric };

/** What a SIP plan has bought for the user. */
export interface BullionSubscriptionHistory {
  timeline?: BullionSubscriptionOrder[];
  summary?: { total_amount?: Numeric; total_quantity?: Numeric };
}

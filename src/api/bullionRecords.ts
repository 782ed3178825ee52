import {
  dictionary,
  flag,
  type Infer,
  list,
  number,
  oneOf,
  type RecordOf,
  record,
  required,
  text,
  textOrNumber,
} from '@/utils/schema';

/** A number that the partner also accepts as text. Amounts are rupees, quantities grams. */
export type Numeric = number | string;

/** Sent back to the partner as it came; compare with `sameId`. */
export type PartnerId = number | string;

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

export const bullionProductSchema = record({
  product_id: required(textOrNumber),
  /** "XAU" is gold, "XAG" silver. */
  code: required(text),
  name: text,
  image: text,
});
export type BullionProduct = Infer<typeof bullionProductSchema>;

/** What the user may do at the partner. */
export const bullionKycStatusSchema = record({
  /** They have an account. */
  is_registered: flag,
  /** Their identity is verified, which widens the limits of their SIPs. */
  is_validated: flag,
  is_active: flag,
  is_subscription_enabled: flag,
  is_physical_redemption_enabled: flag,
});
export type BullionKycStatus = Infer<typeof bullionKycStatusSchema>;

export const bullionPricePointSchema = record({
  /** Date and time, in a form that `Date` reads. */
  date_time: required(text),
  /** For a gram, before tax. */
  buy_pretax: required(number),
});
export type BullionPricePoint = Infer<typeof bullionPricePointSchema>;

export const bullionPricesFields = {
  prices: list(bullionPricePointSchema),
  /** What a gram costs now. */
  live_price: number,
};
export type BullionPrices = RecordOf<typeof bullionPricesFields>;

export const bullionLimitsSchema = record({
  min_amount: number,
  max_amount: number,
});
export type BullionLimits = Infer<typeof bullionLimitsSchema>;

export const bullionQuoteSchema = record({
  /** The order that can be paid at this price. */
  order_id: textOrNumber,
  type: oneOf('BUY', 'SELL'),
  quantity: number,
  price_per_gram: number,
  /** Before the tax of a purchase, or before what is withheld from a sale. */
  pre_tax_amount: number,
  tax_amount: number,
  /** The two halves of the tax, in percent. */
  tax1_perc: number,
  tax2_perc: number,
  /** Withheld from a sale. */
  tax3_amt: number,
  /** To pay, or to be credited. */
  total_amount: number,
  /** How long the price is locked, in milliseconds. */
  buffer_quote_validity_time: number,
  /** The most that the user can sell. */
  max_sell_amount: number,
  max_sell_quantity: number,
});
export type BullionQuote = Infer<typeof bullionQuoteSchema>;

/** What a payment is started with. */
export const bullionPaymentSessionFields = {
  payment_initiation_context: record({
    order_id: required(text),
    payment_session_id: required(text),
  }),
};
export type BullionPaymentSession = RecordOf<typeof bullionPaymentSessionFields>;

/** "SUCCESS", "PENDING", "FAILED" or another word of the gateway. */
export const bullionPaymentStateSchema = record({
  payment_status: text,
});
export type BullionPaymentState = Infer<typeof bullionPaymentStateSchema>;

/** Where the money of a sale can go. */
export const bullionPayoutAccountSchema = record({
  upi_id: required(text),
  /** Spelt so by the partner. */
  refrence_id: required(textOrNumber),
  /** The logo of the UPI app. */
  image_url: text,
});
export type BullionPayoutAccount = Infer<typeof bullionPayoutAccountSchema>;

/** By payment mode, such as "upi_ids". */
export const bullionPayoutAccountsSchema = dictionary(list(bullionPayoutAccountSchema));
export type BullionPayoutAccounts = Infer<typeof bullionPayoutAccountsSchema>;

export const bullionPortfolioEntrySchema = record({
  total_quantity: number,
  current_amount: number,
  invested_amount: number,
  /** In percent; negative for a loss. */
  return_percentage: number,
  /** In rupees. */
  returns: number,
});
export type BullionPortfolioEntry = Infer<typeof bullionPortfolioEntrySchema>;

/** By product code; "ALL" sums them. */
export const bullionPortfolioSchema = dictionary(bullionPortfolioEntrySchema);
export type BullionPortfolio = Infer<typeof bullionPortfolioSchema>;

/** An amount for users whose identity is verified, and one for all others. */
export const sipAmountsSchema = record({
  kyced: number,
  non_kyced: number,
});
export type SipAmounts = Infer<typeof sipAmountsSchema>;

export const bullionSubscriptionPlanSchema = record({
  plan_id: required(textOrNumber),
  product_id: required(textOrNumber),
  plan_name: text,
  /** "day", "week" or "month". */
  interval_type: text,
  minimum_sip_amounts: sipAmountsSchema,
  maximum_sip_amounts: sipAmountsSchema,
  allow_pause_action: flag,
  allow_resume_action: flag,
  allow_cancel_action: flag,
  is_active: flag,
  /** The lowest comes first. */
  display_priority: number,
});
export type BullionSubscriptionPlan = Infer<typeof bullionSubscriptionPlanSchema>;

/** A SIP of the user. */
export const bullionSubscriptionSchema = record({
  subscription_id: required(textOrNumber),
  plan_id: textOrNumber,
  product_id: textOrNumber,
  plan_name: text,
  amount: number,
  /** "active", "paused" or "cancelled". */
  status: text,
  /** "DD-MM-YYYY" */
  start_date: text,
  /** "DD-MM-YYYY", or "-" when there is none. */
  next_sip_date: text,
  /** The user has read that it was cancelled. */
  is_archived: flag,
});
export type BullionSubscription = Infer<typeof bullionSubscriptionSchema>;

/** What starts the mandate of a new SIP. */
export const bullionSubscriptionSessionFields = {
  subscription_context: record({
    subscription_session_id: required(text),
    subscription_id: required(text),
  }),
};
export type BullionSubscriptionSession = RecordOf<typeof bullionSubscriptionSessionFields>;

export const bullionOrderStepSchema = record({
  status: text,
  timestamp: text,
});
export type BullionOrderStep = Infer<typeof bullionOrderStepSchema>;

export const bullionOrderSchema = record({
  order_id: textOrNumber,
  product_code: text,
  created_at: text,
  /** "BUY", "SELL" or "REDEEM". */
  transaction_type: text,
  /** "recurring" for an order of a SIP. */
  investment_mode: text,
  plan_details: record({ name: text }),
  interval_type: text,
  quantity_in_grams: number,
  amount: number,
  /** With "accepted" in it, the order has an invoice. */
  order_status: text,
  payment_status: text,
  order_timeline: list(bullionOrderStepSchema),
});
export type BullionOrder = Infer<typeof bullionOrderSchema>;

/** An order as the history of its SIP tells it. */
export const bullionSubscriptionOrderSchema = record({
  order_id: textOrNumber,
  created_at: text,
  order_status: text,
  quantity: number,
  amount: number,
  order_timeline: list(bullionOrderStepSchema),
});
export type BullionSubscriptionOrder = Infer<typeof bullionSubscriptionOrderSchema>;

/** What a SIP plan has bought for the user. */
export const bullionSubscriptionHistoryFields = {
  timeline: list(bullionSubscriptionOrderSchema),
  summary: record({ total_amount: number, total_quantity: number }),
};
export type BullionSubscriptionHistory = RecordOf<typeof bullionSubscriptionHistoryFields>;

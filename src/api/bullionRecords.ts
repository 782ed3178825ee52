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

/** Send it back unchanged; compare with `sameId`. */
export type PartnerId = number | string;

export type TradeSide = 'BUY' | 'SELL';

/** Whether a quantity is an amount in rupees or a weight in grams. */
export type UnitType = 'A' | 'W';

/** "CALCULATE" only previews a price; "EXECUTE" opens an order at a locked price. */
export type QuoteMode = 'CALCULATE' | 'EXECUTE';

/** Fields common to all partner responses. On a refusal, `message` gives the reason. */
export interface PartnerResponse<Data = unknown> {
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

/** The user's account status and permissions at the partner. */
export const bullionKycStatusSchema = record({
  /** The user has an account. */
  is_registered: flag,
  /** Identity is verified, which widens the SIP limits. */
  is_validated: flag,
  is_active: flag,
  is_subscription_enabled: flag,
  is_physical_redemption_enabled: flag,
});
export type BullionKycStatus = Infer<typeof bullionKycStatusSchema>;

export const bullionPricePointSchema = record({
  /** Date and time, parseable by `Date`. */
  date_time: required(text),
  /** Per gram, before tax. */
  buy_pretax: required(number),
});
export type BullionPricePoint = Infer<typeof bullionPricePointSchema>;

export const bullionPricesFields = {
  prices: list(bullionPricePointSchema),
  /** Current price per gram. */
  live_price: number,
};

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
  /** Before tax on a purchase, or before deductions on a sale. */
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

/** The gateway session used to start a payment. */
export const bullionPaymentSessionFields = {
  payment_initiation_context: record({
    order_id: required(text),
    payment_session_id: required(text),
  }),
};
export type BullionPaymentSession = RecordOf<typeof bullionPaymentSessionFields>;

/** "SUCCESS", "PENDING", "FAILED" or another gateway status. */
export const bullionPaymentStateSchema = record({
  payment_status: text,
});
export type BullionPaymentState = Infer<typeof bullionPaymentStateSchema>;

/** A UPI account that can receive the proceeds of a sale. */
export const bullionPayoutAccountSchema = record({
  upi_id: required(text),
  /** The misspelling is the partner's. */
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

/** By product code; "ALL" holds the totals. */
export const bullionPortfolioSchema = dictionary(bullionPortfolioEntrySchema);
export type BullionPortfolio = Infer<typeof bullionPortfolioSchema>;

/** One amount for KYC-verified users and one for unverified users. */
export const sipAmountsSchema = record({
  kyced: number,
  non_kyced: number,
});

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
  /** The user has dismissed the cancellation notice. */
  is_archived: flag,
});
export type BullionSubscription = Infer<typeof bullionSubscriptionSchema>;

/** The gateway session used to set up the mandate of a new SIP. */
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
  /** The order has an invoice if this contains "accepted". */
  order_status: text,
  payment_status: text,
  order_timeline: list(bullionOrderStepSchema),
});
export type BullionOrder = Infer<typeof bullionOrderSchema>;

/** An order prepared for the transaction lists. */
export interface BullionTransactionItem {
  /** Such as "Purchase Gold - Daily SIP". */
  name: string;
  orderId?: PartnerId;
  createdAt?: string;
  /** "Order " followed by the partner's status. */
  status: string;
  /** Such as "0.5 gm", or "--". */
  quantity: string;
  amount?: number;
}

/** An order in a SIP's history. */
export const bullionSubscriptionOrderSchema = record({
  order_id: textOrNumber,
  created_at: text,
  order_status: text,
  quantity: number,
  amount: number,
  order_timeline: list(bullionOrderStepSchema),
});
export type BullionSubscriptionOrder = Infer<typeof bullionSubscriptionOrderSchema>;

/** The user's orders and totals for a SIP plan. */
export const bullionSubscriptionHistoryFields = {
  timeline: list(bullionSubscriptionOrderSchema),
  summary: record({ total_amount: number, total_quantity: number }),
};
export type BullionSubscriptionHistory = RecordOf<typeof bullionSubscriptionHistoryFields>;

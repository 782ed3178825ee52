import type {
  BullionKycStatus,
  BullionOrder,
  BullionPayoutAccounts,
  BullionPortfolio,
  BullionPricePoint,
  BullionProduct,
  BullionSubscription,
  BullionSubscriptionHistory,
  BullionSubscriptionPlan,
  PartnerId,
  TradeSide,
} from '@/api/bullionRecords';
import type { WeightChange } from './orderedWeight';

/** The buy or sell price of a quantity. */
export interface BullionPriceInput {
  grams: number;
  /** Including tax. */
  amount: number;
  taxed_amount: number;
  pre_tax_amount: number;
  price_per_gram: number;
  /** In percent. */
  tax_rate: number;
  /** Sales only. */
  max_sell_amount?: number;
  max_sell_quantity?: number;
}

/** The content of the payment result popup. */
export interface BullionPaymentStatus {
  showPopup: boolean;
  /** "success", "failed", "pending" or another gateway status, in lower case. */
  status: string;
  title: string;
  description: string;
  /** The button label; no button is shown if it is empty. */
  cta: string;
}

type ByCode<Value> = Record<string, Value | undefined>;

export interface BullionsState {
  /** The partner's access token; set while the user is signed in there. */
  ssoToken: string;
  refreshToken: string;
  expiresIn?: number;
  tokenFetchedAt?: number;
  loginError?: string;
  /** Why the partner opened no account for the user, when that was last tried. */
  signUpError?: string;
  isLoggingIn: boolean;

  kycStatus: BullionKycStatus;
  isFetchingKycStatus: boolean;

  products: BullionProduct[];
  isFetchingProducts: boolean;
  activeProductCode: string;

  /** By product code, in the order of arrival. */
  prices: ByCode<BullionPricePoint[]>;
  lastFetchedAt: ByCode<number>;
  isFetchingBuyPrice: ByCode<boolean>;
  /** Per gram, by product code. */
  livePrice: Record<TradeSide, ByCode<number>>;

  priceInput: Record<TradeSide, ByCode<BullionPriceInput>>;
  /** Whether the current price is being requested. Each order knows its own requests. */
  isFetchingPrice: Record<TradeSide, ByCode<boolean>>;

  paymentIds: BullionPayoutAccounts;
  setIsFetchingPaymentIds: boolean;
  paymentStatus: Partial<BullionPaymentStatus>;

  /** Empty for a user who has never had anything, too. */
  portfolio: BullionPortfolio;
  isFetchingPortfolio: boolean;
  hasLoadedPortfolio: boolean;
  /** Set once an order has changed the holdings: until they are reloaded, or if that failed. */
  portfolioIssue?: 'outdated' | 'unavailable';
  /** How many orders have changed them. */
  portfolioChanges: number;
  /** Of the last orders, until the partner shows them. */
  orderedWeights: ByCode<WeightChange>;
  activePortfolioTab: string;

  /** By product id. */
  subscriptionPlans: Record<string, BullionSubscriptionPlan[]>;
  activePlanId: ByCode<PartnerId>;
  isFetchingSubscriptionPlans: boolean;

  /** Despite the name, includes paused and cancelled SIPs. */
  activeSubscriptions: BullionSubscription[];
  isFetchingSubscriptions: boolean;
  hasLoadedSubscriptions: boolean;
  activeSubscriptionId: PartnerId;

  transactions: ByCode<BullionOrder[]>;
  isFetchingTransactions: ByCode<boolean>;

  /** By plan id. */
  subscriptionTransactions: ByCode<BullionSubscriptionHistory>;
  isFetchingSubscriptionTransactions: ByCode<boolean>;
}

export const initialState: BullionsState = {
  ssoToken: '',
  refreshToken: '',
  expiresIn: undefined,
  tokenFetchedAt: undefined,
  loginError: undefined,
  signUpError: undefined,
  isLoggingIn: false,
  kycStatus: {},
  isFetchingKycStatus: false,
  products: [],
  isFetchingProducts: false,
  activeProductCode: '',
  prices: {},
  lastFetchedAt: {},
  isFetchingBuyPrice: {},
  livePrice: { BUY: {}, SELL: {} },
  priceInput: { BUY: {}, SELL: {} },
  isFetchingPrice: { BUY: {}, SELL: {} },
  paymentIds: {},
  setIsFetchingPaymentIds: false,
  paymentStatus: {},
  portfolio: {},
  isFetchingPortfolio: false,
  hasLoadedPortfolio: false,
  portfolioIssue: undefined,
  portfolioChanges: 0,
  orderedWeights: {},
  activePortfolioTab: '',
  subscriptionPlans: {},
  activePlanId: {},
  isFetchingSubscriptionPlans: false,
  activeSubscriptions: [],
  isFetchingSubscriptions: false,
  hasLoadedSubscriptions: false,
  activeSubscriptionId: '',
  transactions: {},
  isFetchingTransactions: {},
  subscriptionTransactions: {},
  isFetchingSubscriptionTransactions: {},
};

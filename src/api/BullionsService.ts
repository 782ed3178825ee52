import { type ApiResponse, apiClient } from '@/http/apiClient';
import { bullionClient, bullionCustomer } from '@/http/bullionClient';
import { NO_TIMEOUT } from '@/http/noTimeout';
import { pathSegment } from '@/utils/pathSegment';
import type {
  BullionKycStatus,
  BullionLimits,
  BullionOrder,
  BullionPaymentSession,
  BullionPaymentState,
  BullionPayoutAccounts,
  BullionPortfolio,
  BullionPrices,
  BullionProduct,
  BullionQuote,
  BullionSubscription,
  BullionSubscriptionHistory,
  BullionSubscriptionPlan,
  BullionSubscriptionSession,
  Numeric,
  PartnerAnswer,
  QuoteMode,
  TradeSide,
  UnitType,
} from './bullionRecords';

/** What a quote is asked for. */
export interface QuoteInput {
  productId?: string;
  quantity?: Numeric;
  unit?: UnitType;
  mode?: QuoteMode;
}

const { get, post } = bullionClient;
const postWithoutTimeout = <Body>(path: string, body?: object) =>
  post<Body>(path, body, NO_TIMEOUT);

const PARTNERS = 'v1/bullion/partners/';
const FIRST_PAGE = { page: 1, per_page: 100 };

const customerPath = () => `${PARTNERS}customers/${pathSegment(bullionCustomer().userId)}/`;
const orderPath = (orderId: string) => `${PARTNERS}orders/${pathSegment(orderId)}/`;

/** Digital gold and silver. Every request returns the partner's answer untouched. */
export const BullionsService = {
  getWebEndPoint: bullionClient.getWebEndPoint,
  setEndPoint: bullionClient.setEndPoint,

  login: ({ jwt = '' }: { jwt?: string }) =>
    post<PartnerAnswer<{ access_token?: string; refresh_token?: string; expires_in?: number }>>(
      'v1/partners/customers/sso/verify',
      { jwt_token: jwt },
    ),

  /** The main API vouches for the user: this token signs them in at the partner. */
  async getJwtToken() {
    await bullionClient.setEndPoint();
    return apiClient.get<ApiResponse<{ jwt?: string }>>(
      `${bullionClient.getMainEndPoint()}generateJwtForSso`,
    );
  },

  refreshToken: (refreshToken = '') =>
    post<PartnerAnswer>('v1/partners/single-sign-on/customers/login', {
      refresh_token: refreshToken,
    }),

  getUserStatus: () => get<PartnerAnswer<BullionKycStatus>>(`${customerPath()}status`),

  createUserAccount: () => postWithoutTimeout<PartnerAnswer>(`${customerPath()}signup`),

  getPrice: ({
    productCode = '',
    duration = '',
    quantity,
    unit,
  }: {
    productCode?: string;
    duration?: string;
    quantity?: Numeric;
    unit?: UnitType | '';
  }) =>
    get<PartnerAnswer & BullionPrices>(`${PARTNERS}products/${pathSegment(productCode)}/prices`, {
      time_frame: duration,
      quantity: quantity || undefined,
      unit_type: unit || undefined,
    }),

  getProducts: () => get<PartnerAnswer & { products?: BullionProduct[] }>(`${PARTNERS}products`),

  getTxnLimit: ({ productId, type }: { productId: string; type: TradeSide }) =>
    get<PartnerAnswer<BullionLimits>>(
      `${PARTNERS}products/${pathSegment(productId)}/investment-limits`,
      { type },
    ),

  getQuote: ({ productId, quantity, unit, mode }: QuoteInput) =>
    post<PartnerAnswer<BullionQuote>>(`${PARTNERS}orders/purchase-quote`, {
      mode: mode ?? '',
      quantity: quantity ?? '',
      unit_type: unit ?? '',
      product_id: productId ?? '',
    }),

  getSellQuote: ({ productId, quantity, unit, mode }: QuoteInput) =>
    post<PartnerAnswer<BullionQuote>>(`${PARTNERS}orders/sell-quote`, {
      mode: mode ?? 'EXECUTE',
      unit_type: unit ?? '',
      product_id: productId ?? '',
      quantity: String(quantity ?? ''),
    }),

  validateQuote: ({ orderId }: { orderId: string }) =>
    postWithoutTimeout<PartnerAnswer & { pg_partner?: string }>(
      `${orderPath(orderId)}validate-quote`,
      {
        order_id: orderId,
      },
    ),

  /** Completes a sale. */
  executeOrder: ({ orderId }: { orderId: string }) =>
    postWithoutTimeout<PartnerAnswer>(`${orderPath(orderId)}execute-order`, { order_id: orderId }),

  initiatePayment: ({ orderId, pgPartner }: { orderId: string; pgPartner: string }) =>
    postWithoutTimeout<PartnerAnswer & BullionPaymentSession>(
      `${PARTNERS}payments/initiate/instant-payment`,
      {
        order_id: orderId,
        pg_partner: pgPartner,
      },
    ),

  getPaymentStatus: ({ orderId }: { orderId: string }) =>
    post<PartnerAnswer<BullionPaymentState>>(`${PARTNERS}payments/status`, { order_id: orderId }),

  getPortfolio: () => get<PartnerAnswer<BullionPortfolio>>(`${customerPath()}portfolio`),

  getInvoice: ({ orderId }: { orderId: string }) =>
    get<PartnerAnswer<{ invoice_url?: string }>>(`${orderPath(orderId)}invoice`),

  getTransactions: ({ productCode }: { productCode: string }) =>
    get<PartnerAnswer & { transactions?: BullionOrder[] }>(`${PARTNERS}orders/timeline`, {
      product_code: productCode,
      ...FIRST_PAGE,
    }),

  /** The accounts are the whole answer; only a refusal has other keys. */
  getPaymentIds: () => get<BullionPayoutAccounts | PartnerAnswer>(`${PARTNERS}payments/upi-ids`),

  initiatePayout: ({
    orderId,
    paymentReferenceId,
  }: {
    orderId: string;
    paymentReferenceId: string;
  }) =>
    postWithoutTimeout<PartnerAnswer>(`${PARTNERS}payments/initiate/payout`, {
      order_id: orderId,
      pg_partner: 'CASHFREE',
      upi_refrence_id: paymentReferenceId,
    }),

  createSubscription: ({
    planId,
    amount,
    startDate,
  }: {
    planId: string;
    amount: string;
    /** "DD-MM-YYYY", for weekly and monthly plans. */
    startDate?: string;
  }) =>
    postWithoutTimeout<PartnerAnswer & BullionSubscriptionSession>(
      `${PARTNERS}subscriptions/create-subscription`,
      {
        amount,
        plan_id: planId,
        pg_partner: 'CASHFREE',
        ...(startDate && { first_charge_date: startDate }),
      },
    ),

  /** "cancel" ends a SIP, "archive" puts away the notice that it was cancelled. */
  updateSubscription: ({
    action,
    subscriptionId,
    date,
  }: {
    action: 'cancel' | 'archive';
    subscriptionId: string;
    date?: string;
  }) =>
    post<PartnerAnswer>(`${PARTNERS}subscriptions/${pathSegment(subscriptionId)}/${action}`, {
      ...(date && { resume_date: date }),
      ...(action === 'archive' && { is_archived: true }),
    }),

  getSubscriptionPlans: () =>
    get<PartnerAnswer & { subscription_plans?: BullionSubscriptionPlan[] }>(
      `${PARTNERS}subscriptions/subscription-plans`,
    ),

  getActiveSubscriptions: () =>
    get<PartnerAnswer & { subscriptions?: BullionSubscription[] }>(
      `${PARTNERS}subscriptions/subscriptions`,
    ),

  getSubscriptionTransactions: ({ planId }: { planId: string }) =>
    get<PartnerAnswer & BullionSubscriptionHistory & { pagination?: object }>(
      `${PARTNERS}subscriptions/order-timeline`,
      { plan_id: planId, ...FIRST_PAGE },
    ),
};

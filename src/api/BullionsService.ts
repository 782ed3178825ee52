import { apiClient } from '@/http/apiClient';
import { bullionClient, bullionCustomer } from '@/http/bullionClient';
import { NO_TIMEOUT } from '@/http/noTimeout';
import { parseBody, parseData } from '@/http/parseResponse';
import { pathSegment } from '@/utils/pathSegment';
import {
  type Fields,
  flag,
  list,
  number,
  record,
  type Schema,
  text,
  unchecked,
} from '@/utils/schema';
import type {
  BullionPayoutAccounts,
  Numeric,
  PartnerId,
  PartnerResponse,
  QuoteMode,
  TradeSide,
  UnitType,
} from './bullionRecords';
import {
  bullionKycStatusSchema,
  bullionLimitsSchema,
  bullionOrderSchema,
  bullionPaymentSessionFields,
  bullionPaymentStateSchema,
  bullionPayoutAccountsSchema,
  bullionPortfolioSchema,
  bullionPricesFields,
  bullionProductSchema,
  bullionQuoteSchema,
  bullionSubscriptionHistoryFields,
  bullionSubscriptionPlanSchema,
  bullionSubscriptionSchema,
  bullionSubscriptionSessionFields,
} from './bullionRecords';
import { orNone } from './orNone';

export interface QuoteInput {
  productId?: PartnerId;
  quantity?: Numeric;
  unit?: UnitType;
  mode?: QuoteMode;
}

const { get, post } = bullionClient;
const postWithoutTimeout = (path: string, body?: object) => post(path, body, NO_TIMEOUT);

const ENVELOPE = { success: flag, message: text };

const parsePartner = <F extends Fields>(fields: F) => parseBody(record({ ...ENVELOPE, ...fields }));

const accountsOrRefusal: Schema<BullionPayoutAccounts | PartnerResponse> = (body) => {
  const envelope = record(ENVELOPE)(body);
  return envelope?.success === false ? envelope : bullionPayoutAccountsSchema(body);
};

const PARTNERS = 'v1/bullion/partners/';
const FIRST_PAGE = { page: 1, per_page: 100 };

const customerPath = () => `${PARTNERS}customers/${pathSegment(bullionCustomer().userId)}/`;
const orderPath = (orderId: PartnerId) => `${PARTNERS}orders/${pathSegment(orderId)}/`;

/** Digital gold and silver. */
export const BullionsService = {
  getWebEndPoint: bullionClient.getWebEndPoint,
  setEndPoint: bullionClient.setEndPoint,

  login: ({ jwt = '' }: { jwt?: string }) =>
    post('v1/partners/customers/sso/verify', { jwt_token: jwt }).then(
      parsePartner({
        data: record({ access_token: text, refresh_token: text, expires_in: number }),
      }),
    ),

  /** Fetches the SSO token that signs the user in at the partner from the main API. */
  async getJwtToken() {
    await bullionClient.setEndPoint();
    return apiClient
      .get(`${bullionClient.getMainEndPoint()}generateJwtForSso`)
      .then(parseData(record({ jwt: text })));
  },

  refreshToken: (refreshToken = '') =>
    post('v1/partners/single-sign-on/customers/login', {
      refresh_token: refreshToken,
    }).then(parsePartner({})),

  getUserStatus: () =>
    orNone(get(`${customerPath()}status`)).then(parsePartner({ data: bullionKycStatusSchema })),

  createUserAccount: () => postWithoutTimeout(`${customerPath()}signup`).then(parsePartner({})),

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
    get(`${PARTNERS}products/${pathSegment(productCode)}/prices`, {
      time_frame: duration,
      quantity: quantity || undefined,
      unit_type: unit || undefined,
    }).then(parsePartner(bullionPricesFields)),

  getProducts: () =>
    get(`${PARTNERS}products`).then(parsePartner({ products: list(bullionProductSchema) })),

  getTxnLimit: ({ productId, type }: { productId: PartnerId; type: TradeSide }) =>
    get(`${PARTNERS}products/${pathSegment(productId)}/investment-limits`, { type }).then(
      parsePartner({ data: bullionLimitsSchema }),
    ),

  getQuote: ({ productId, quantity, unit, mode }: QuoteInput) =>
    post(`${PARTNERS}orders/purchase-quote`, {
      mode: mode ?? '',
      quantity: quantity ?? '',
      unit_type: unit ?? '',
      product_id: productId ?? '',
    }).then(parsePartner({ data: bullionQuoteSchema })),

  getSellQuote: ({ productId, quantity, unit, mode }: QuoteInput) =>
    post(`${PARTNERS}orders/sell-quote`, {
      mode: mode ?? 'EXECUTE',
      unit_type: unit ?? '',
      product_id: productId ?? '',
      quantity: String(quantity ?? ''),
    }).then(parsePartner({ data: bullionQuoteSchema })),

  validateQuote: ({ orderId }: { orderId: PartnerId }) =>
    postWithoutTimeout(`${orderPath(orderId)}validate-quote`, {
      order_id: orderId,
    }).then(parsePartner({ pg_partner: text })),

  /** Completes a sale. */
  executeOrder: ({ orderId }: { orderId: PartnerId }) =>
    postWithoutTimeout(`${orderPath(orderId)}execute-order`, { order_id: orderId }).then(
      parsePartner({}),
    ),

  initiatePayment: ({ orderId, pgPartner }: { orderId: PartnerId; pgPartner: string }) =>
    postWithoutTimeout(`${PARTNERS}payments/initiate/instant-payment`, {
      order_id: orderId,
      pg_partner: pgPartner,
    }).then(parsePartner(bullionPaymentSessionFields)),

  getPaymentStatus: ({ orderId }: { orderId: PartnerId }) =>
    post(`${PARTNERS}payments/status`, { order_id: orderId }).then(
      parsePartner({ data: bullionPaymentStateSchema }),
    ),

  getPortfolio: () =>
    orNone(get(`${customerPath()}portfolio`)).then(parsePartner({ data: bullionPortfolioSchema })),

  getInvoice: ({ orderId }: { orderId: PartnerId }) =>
    get(`${orderPath(orderId)}invoice`).then(parsePartner({ data: record({ invoice_url: text }) })),

  getTransactions: ({ productCode }: { productCode: string }) =>
    orNone(get(`${PARTNERS}orders/timeline`, { product_code: productCode, ...FIRST_PAGE })).then(
      parsePartner({ transactions: list(bullionOrderSchema) }),
    ),

  /** The body is the accounts themselves; only a refusal has `success` and `message`. */
  getPaymentIds: () => get(`${PARTNERS}payments/upi-ids`).then(parseBody(accountsOrRefusal)),

  initiatePayout: ({
    orderId,
    paymentReferenceId,
  }: {
    orderId: PartnerId;
    paymentReferenceId: PartnerId;
  }) =>
    postWithoutTimeout(`${PARTNERS}payments/initiate/payout`, {
      order_id: orderId,
      pg_partner: 'CASHFREE',
      upi_refrence_id: paymentReferenceId,
    }).then(parsePartner({})),

  createSubscription: ({
    planId,
    amount,
    startDate,
  }: {
    planId: PartnerId;
    amount: string;
    /** "DD-MM-YYYY", for weekly and monthly plans. */
    startDate?: string;
  }) =>
    postWithoutTimeout(`${PARTNERS}subscriptions/create-subscription`, {
      amount,
      plan_id: planId,
      pg_partner: 'CASHFREE',
      ...(startDate && { first_charge_date: startDate }),
    }).then(parsePartner(bullionSubscriptionSessionFields)),

  /** "cancel" ends a SIP; "archive" dismisses its cancellation notice. */
  updateSubscription: ({
    action,
    subscriptionId,
    date,
  }: {
    action: 'cancel' | 'archive';
    subscriptionId: PartnerId;
    date?: string;
  }) =>
    post(`${PARTNERS}subscriptions/${pathSegment(subscriptionId)}/${action}`, {
      ...(date && { resume_date: date }),
      ...(action === 'archive' && { is_archived: true }),
    }).then(parsePartner({})),

  getSubscriptionPlans: () =>
    get(`${PARTNERS}subscriptions/subscription-plans`).then(
      parsePartner({ subscription_plans: list(bullionSubscriptionPlanSchema) }),
    ),

  getActiveSubscriptions: () =>
    orNone(get(`${PARTNERS}subscriptions/subscriptions`)).then(
      parsePartner({ subscriptions: list(bullionSubscriptionSchema) }),
    ),

  getSubscriptionTransactions: ({ planId }: { planId: PartnerId }) =>
    orNone(get(`${PARTNERS}subscriptions/order-timeline`, { plan_id: planId, ...FIRST_PAGE })).then(
      parsePartner({ ...bullionSubscriptionHistoryFields, pagination: unchecked }),
    ),
};

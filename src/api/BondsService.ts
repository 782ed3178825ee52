import type { AxiosResponse } from 'axios';
import { type ApiResponse, apiClient } from '@/http/apiClient';
import { NO_TIMEOUT } from '@/http/noTimeout';
import { parseData } from '@/http/parseResponse';
import { createProductHost, productHeader } from '@/http/productHost';
import type { RazorpayCheckoutOptions } from '@/platform/sdk/razorpay';
import { API_ENDPOINT } from '@/settings/environments';
import { pathSegment } from '@/utils/pathSegment';
import { list, number, record, type Schema, text } from '@/utils/schema';
import { acceptAnyBody } from './acceptAnyBody';
import type { OrderRecord } from './bondRecords';
import {
  assetSchema,
  couponRowSchema,
  investmentAmountSchema,
  orderSchema,
  portfolioSchema,
  priceSchema,
  transactionSchema,
} from './bondRecords';
import { CHECKOUT_BRAND } from './checkoutBrand';
import { orNone } from './orNone';
import { userProfileSchema } from './userRecords';

type Query = Record<string, string | number>;
type HeaderMap = Record<string, string>;

/** `product` is sent in the product header, `params` in the query string. */
interface ProductRequestOptions {
  product?: string;
  params?: Query;
}

interface PostOptions<Data> {
  headers: HeaderMap;
  data: Data;
}

interface CheckoutRequest {
  key: string;
  amount: number;
  orderId: string;
  currency: string;
  product: string;
  customerName: string;
  customerEmail: string;
  customerContactNumber: string;
}

const host = createProductHost('bonds', 'bonds');

const getBonds = (params?: Query) =>
  host.get('zefbonds/bonds', { params }).then(parseData(list(assetSchema)));

const getPrice = ({ product = '', params }: ProductRequestOptions) =>
  host
    .get('zefbonds/getPrice', { params, headers: productHeader(product) })
    .then(parseData(priceSchema));

/** Parses the response as an order unless another schema is passed. */
function handleDigioRedirection(url: string): Promise<AxiosResponse<ApiResponse<OrderRecord>>>;
function handleDigioRedirection<Data>(
  url: string,
  schema: Schema<Data>,
): Promise<AxiosResponse<ApiResponse<Data>>>;
function handleDigioRedirection(url: string, schema: Schema<unknown> = orderSchema) {
  return apiClient.get(url, NO_TIMEOUT).then(parseData(schema));
}

/** Bonds, market-linked debentures and public issues. */
export const BondsService = {
  /**
   * Base of partner redirect URLs: always the build's main API, even after staff switch servers.
   */
  ZEF_ENDPOINT: API_ENDPOINT,
  setEndPoint: host.setEndPoint,
  getWebEndPoint: host.getWebEndPoint,

  /** Fetches all assets, or only the one with the code in `product`. */
  getBonds,
  getAsset: getBonds,

  getBondPrice: getPrice,
  getAssetPrice: getPrice,

  getPans: ({ product, params }: ProductRequestOptions = {}) =>
    orNone(
      host.get('zefbonds/users/getPans', {
        params,
        headers: productHeader(product || 'default'),
      }),
    ).then(parseData(list(userProfileSchema))),

  getTimeline: ({ product, params }: ProductRequestOptions = {}) =>
    orNone(
      host.get('zefbonds/pg/timeline', {
        params,
        headers: productHeader(product || 'default'),
      }),
    ).then(parseData(list(transactionSchema))),

  getPortfolio: ({ product, params }: ProductRequestOptions = {}) =>
    orNone(
      host.get('zefbonds/users/portfolio', {
        params,
        headers: productHeader(product || 'viri0'),
      }),
    ).then(parseData(portfolioSchema)),

  getCoupons: (options: { headers: HeaderMap; params: Query }) =>
    host.get('zefbonds/getCoupons', options).then(parseData(list(couponRowSchema))),

  getInvestmentAmount: ({ headers, data }: PostOptions<{ units: number; product: string }>) =>
    host
      .post('zefbonds/getInvestmentAmount', data, { headers })
      .then(parseData(investmentAmountSchema)),

  /** `dpId` is the first half of a demat number. */
  validateDematNumber: ({ headers, dpId }: { headers: HeaderMap; dpId: string }) =>
    host.post('dpList/validate', { dpId }, { headers }).catch(acceptAnyBody),

  createOrder: ({
    headers,
    data,
  }: PostOptions<
    { units: number } & Record<'product' | 'ISIN' | 'custId' | 'demat' | 'pan', string>
  >) =>
    host
      .post('zefbonds/pg/purchase', data, { headers, ...NO_TIMEOUT })
      .then(parseData(orderSchema)),

  getOrderDetails: (options: { headers: HeaderMap; params: Query }) =>
    host.get('zefbonds/pg/getOrderDetails', options).then(parseData(orderSchema)),

  getESignUrlForBonds: ({
    headers,
    data,
  }: PostOptions<{ Platform: 'app' } & Record<'orderId' | 'pan' | 'email', string>>) =>
    host
      .post('zefbonds/digio/getEsigningUrlForBonds', data, {
        headers,
        withCredentials: true,
      })
      .then(parseData(record({ eSigningUrl: text }))),

  /** Requests the URL that a partner redirected the user to. */
  handleDigioRedirection,

  updatePaymentOrder: ({
    headers,
    data,
  }: PostOptions<{ updatedOrder: { paymentType: 'NEFT' }; orderId: string }>) =>
    host.post('zefbonds/pg/update', data, { headers, ...NO_TIMEOUT }),

  /**
   * Reports a checkout in which nothing was paid. It must not arrive late: it can end a newer order.
   */
  reportFailedPayment: ({ product, data }: { product: string; data: object }) =>
    host.post(`zefbonds/pg/callback/${pathSegment(product)}`, data, { timeout: 15_000 }),

  /** Reports the checkout result to the server. */
  sendRazorpayPayload: ({ product, data }: { product: string; data: object }) =>
    host
      .post(`zefbonds/pg/callback/${pathSegment(product)}`, data, NO_TIMEOUT)
      .then(parseData(record({ paymentStatus: text }))),

  redeem: () => host.get('zefbonds/redeem', { headers: productHeader(), ...NO_TIMEOUT }),

  getRank: () =>
    host
      .post(
        'waitlist/getRank',
        { product: 'parvelSubscription' },
        { headers: productHeader('parvelSubscription') },
      )
      .then(parseData(record({ rank: number }))),

  generateRazorPayOrder: (request: CheckoutRequest): RazorpayCheckoutOptions => ({
    ...CHECKOUT_BRAND,
    description: request.product,
    key: request.key,
    amount: request.amount,
    order_id: request.orderId,
    currency: request.currency,
    prefill: {
      name: request.customerName,
      email: request.customerEmail,
      contact: request.customerContactNumber,
    },
  }),
};

import type { AxiosResponse } from 'axios';
import { type ApiResponse, apiClient } from '@/http/apiClient';
import { NO_TIMEOUT } from '@/http/noTimeout';
import { parseData, parseFields } from '@/http/parseResponse';
import { createProductHost, productHeader } from '@/http/productHost';
import { pathSegment } from '@/utils/pathSegment';
import { flag, list, record, text } from '@/utils/schema';
import { CHECKOUT_BRAND } from './checkoutBrand';
import { orNone } from './orNone';
import type {
  UnlistedCheckoutOptions,
  UnlistedEquityAsset,
  UnlistedPaymentOrder,
  UnlistedPaymentType,
  UnlistedPricePoint,
  UnlistedPriceQuote,
} from './unlistedRecords';
import {
  unlistedEquityAssetSchema,
  unlistedOrderDetailsSchema,
  unlistedPaymentOrderSchema,
  unlistedPortfolioSchema,
  unlistedPriceDiffSchema,
  unlistedPricePointSchema,
  unlistedPriceQuoteSchema,
  unlistedPurchaseCountSchema,
  unlistedTransactionSchema,
} from './unlistedRecords';

type Query = Record<string, string | number>;
type Headers = Record<string, string>;

interface OrderKey {
  isin: string;
  orderId: string;
}

/** The consent response misspells `success` as `successs`. */
const parseConsent = parseFields({ successs: flag, error: text });

type Response<Data> = Promise<AxiosResponse<ApiResponse<Data>>>;

const host = createProductHost('unlistedEquity', 'stocks');

const PARTNER = { 'x-partner': 'zefbonds:default' };

const assetPath = (isin?: string) => `unlisted/equities/isins/${pathSegment(isin)}`;
const orderPath = ({ isin, orderId }: OrderKey) =>
  `${assetPath(isin)}/transactions/${pathSegment(orderId)}`;

/** Fetches one asset, or all of them when no ISIN is passed. */
function getList(): Response<UnlistedEquityAsset[]>;
function getList(asset: { isin: string }): Response<UnlistedEquityAsset>;
function getList({ isin }: { isin?: string } = {}): Response<unknown> {
  const schema = isin ? unlistedEquityAssetSchema : list(unlistedEquityAssetSchema);
  return host.get(assetPath(isin)).then(parseData<unknown>(schema));
}

type PriceQuery = { units?: number; tradeDate: string };

/** Fetches a quote for a date and optional units; without `params`, the full price history. */
function getPrice(asset: { isin: string }): Response<UnlistedPricePoint[]>;
function getPrice(asset: { isin: string; params: PriceQuery }): Response<UnlistedPriceQuote>;
function getPrice({
  isin,
  params,
}: {
  isin: string;
  params?: Partial<PriceQuery>;
}): Response<unknown> {
  const isHistory = Object.keys(params ?? {}).length === 0;
  const schema = isHistory ? list(unlistedPricePointSchema) : unlistedPriceQuoteSchema;
  return host
    .get(`${assetPath(isin)}/prices${isHistory ? '/all' : ''}`, { params })
    .then(parseData<unknown>(schema));
}

/** Unlisted shares and baskets of them. */
export const UnlistedEquityService = {
  setEndPoint: host.setEndPoint,

  getList,
  getPrice,

  getPriceDiff: ({ isin, numberOfDays }: { isin: string; numberOfDays?: number }) =>
    host
      .get(`${assetPath(isin)}/prices/difference`, {
        params: numberOfDays ? { days: numberOfDays } : undefined,
      })
      .then(parseData(unlistedPriceDiffSchema)),

  getPortfolio: ({ isin }: { isin?: string } = {}) =>
    orNone(host.get(`unlisted/equities/portfolio/${pathSegment(isin)}`)).then(
      parseData(unlistedPortfolioSchema),
    ),

  fetchUnlistedSharePurchaseCount: ({ isin = '' }: { isin?: string } = {}) =>
    host
      .get('plg/shares/purchaseCount', {
        params: isin ? { ISIN: isin } : undefined,
      })
      .then(parseData(list(unlistedPurchaseCountSchema))),

  createOrder: ({ isin, units, tradeDate }: { isin: string; units: number; tradeDate: string }) =>
    host
      .post(
        `${assetPath(isin)}/transactions`,
        { units, tradeDate, txnType: 'purchase', subPartner: 'Parvel' },
        { headers: PARTNER, ...NO_TIMEOUT },
      )
      .then(parseData(record({ orderId: text }))),

  getOrderDetails: ({ params, ...order }: OrderKey & { params?: Query }) =>
    host.get(orderPath(order), { params }).then(parseData(unlistedOrderDetailsSchema)),

  updateOrder: ({ paymentType, ...order }: OrderKey & { paymentType: UnlistedPaymentType }) =>
    host
      .post(orderPath(order), { paymentType }, { headers: PARTNER, ...NO_TIMEOUT })
      .then(parseData(unlistedPaymentOrderSchema)),

  updateOrderStatus: ({ status, ...order }: OrderKey & { status: string }) =>
    host.post(orderPath(order), { status }, NO_TIMEOUT),

  cancelOrderStatus: (order: OrderKey) => host.post(orderPath(order), { status: 'failed' }),

  /** Builds the Razorpay checkout options; sends no request. */
  createRazorPayOrder: ({
    product,
    order,
  }: {
    product?: string;
    order: UnlistedPaymentOrder & { phone?: string };
  }): UnlistedCheckoutOptions => ({
    ...CHECKOUT_BRAND,
    description: product ?? '',
    key: order.key_id ?? '',
    amount: order.amount ?? '',
    order_id: order.orderId ?? '',
    currency: order.rzpOrderDetails?.currency ?? '',
    prefill: {
      name: order.name ?? '',
      email: order.email ?? '',
      contact: order.phone ?? '',
    },
  }),

  razorpayPaymentCallback: ({ isin, data }: { isin: string; data: object }) =>
    host
      .post(`unlisted/equities/pg/callback/${pathSegment(isin)}`, data, NO_TIMEOUT)
      .then(parseData(record({ paymentStatus: text }))),

  setConsent: ({
    headers,
    data,
  }: {
    headers?: Headers;
    data: { consent: boolean; type: string };
  }) => host.post('users/setConsent', data, { headers }).then(parseConsent),

  createIntent: ({ isin, headers, data }: { isin: string; headers?: Headers; data: object }) =>
    host.post(`zefbonds/users/intent/${pathSegment(isin)}`, data, { headers }),

  getPortfolioTransactions: ({ isin }: { isin: string }) =>
    orNone(host.get(`unlisted/equities/portfolio/${pathSegment(isin)}/transactions`)).then(
      parseData(list(unlistedTransactionSchema)),
    ),

  getOverallPortfolioTransactions: () =>
    orNone(host.get('unlisted/equities/portfolio/transactions')).then(
      parseData(list(unlistedTransactionSchema)),
    ),

  getPendingTransactionList: () =>
    orNone(host.get('unlisted/equities/portfolio/transactions?pendingTxns=true')).then(
      parseData(list(unlistedTransactionSchema)),
    ),

  cancelPendingTransactions: () => host.post('unlisted/equities/portfolio/transactions/cancelAll'),

  generateEsignUrl: ({ orderId }: { orderId: string }) =>
    host
      .post(
        'zefbonds/digio/esigningUrlForUnlistedEquities',
        { Platform: 'app', orderId },
        { headers: productHeader() },
      )
      .then(parseData(record({ eSigningUrl: text }))),

  /** Takes the full URL that the e-sign page redirected to. */
  handleDigioRedirection: (url: string) =>
    apiClient.get(url, NO_TIMEOUT).then(parseData(record({ orderId: text }))),

  getBasketAssetProducts: ({ isin, params }: { isin: string; params?: Query }) =>
    host.get(`unlisted/equities/baskets/${pathSegment(isin)}?populate=true`, { params }),

  getBasketPrices: ({ isin, units, params }: { isin: string; units: number; params?: Query }) =>
    host.get(`unlisted/equities/baskets/${pathSegment(isin)}/prices?units=${pathSegment(units)}`, {
      params,
    }),
};

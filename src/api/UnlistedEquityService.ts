import { type ApiResponse, apiClient } from '@/http/apiClient';
import { NO_TIMEOUT } from '@/http/noTimeout';
import { createProductHost, forProduct } from '@/http/productHost';
import { pathSegment } from '@/utils/pathSegment';
import { CHECKOUT_BRAND } from './checkoutBrand';
import type {
  UnlistedCheckoutOptions,
  UnlistedEquityAsset,
  UnlistedOrderDetails,
  UnlistedPaymentOrder,
  UnlistedPaymentType,
  UnlistedPortfolio,
  UnlistedPriceDiff,
  UnlistedPricePoint,
  UnlistedPriceQuote,
  UnlistedPurchaseCount,
  UnlistedTransaction,
} from './unlistedRecords';

type Query = Record<string, string | number>;
type Headers = Record<string, string>;

interface OrderKey {
  isin: string;
  orderId: string;
}

/** The answer to a consent spells its success with three s. */
interface ConsentAnswer {
  successs?: boolean;
  error?: string;
}

const host = createProductHost('unlistedEquity', 'stocks');

const PARTNER = { 'x-partner': 'zefbonds:default' };

const assetPath = (isin?: string) => `unlisted/equities/isins/${pathSegment(isin)}`;
const orderPath = ({ isin, orderId }: OrderKey) =>
  `${assetPath(isin)}/transactions/${pathSegment(orderId)}`;

/** One asset, or without an ISIN all of them. */
function getList(): ReturnType<typeof host.get<UnlistedEquityAsset[]>>;
function getList(asset: { isin: string }): ReturnType<typeof host.get<UnlistedEquityAsset>>;
function getList({ isin }: { isin?: string } = {}) {
  return host.get<UnlistedEquityAsset | UnlistedEquityAsset[]>(assetPath(isin));
}

type PriceQuery = { units?: number; tradeDate: string };

/** The price on a day, of a number of units if one is given; without `params` the whole history. */
function getPrice(asset: { isin: string }): ReturnType<typeof host.get<UnlistedPricePoint[]>>;
function getPrice(asset: {
  isin: string;
  params: PriceQuery;
}): ReturnType<typeof host.get<UnlistedPriceQuote>>;
function getPrice({ isin, params }: { isin: string; params?: Partial<PriceQuery> }) {
  const isHistory = Object.keys(params ?? {}).length === 0;
  return host.get<UnlistedPricePoint[] | UnlistedPriceQuote>(
    `${assetPath(isin)}/prices${isHistory ? '/all' : ''}`,
    { params },
  );
}

/** Unlisted shares and baskets of them. Every request returns the server's answer untouched. */
export const UnlistedEquityService = {
  setEndPoint: host.setEndPoint,

  getList,
  getPrice,

  getPriceDiff: ({ isin, numberOfDays }: { isin: string; numberOfDays?: number }) =>
    host.get<UnlistedPriceDiff>(`${assetPath(isin)}/prices/difference`, {
      params: numberOfDays ? { days: numberOfDays } : undefined,
    }),

  getPortfolio: ({ isin }: { isin?: string } = {}) =>
    host.get<UnlistedPortfolio>(`unlisted/equities/portfolio/${pathSegment(isin)}`),

  fetchUnlistedSharePurchaseCount: ({ isin = '' }: { isin?: string } = {}) =>
    host.get<UnlistedPurchaseCount[]>('plg/shares/purchaseCount', {
      params: isin ? { ISIN: isin } : undefined,
    }),

  createOrder: ({ isin, units, tradeDate }: { isin: string; units: number; tradeDate: string }) =>
    host.post<{ orderId?: string }>(
      `${assetPath(isin)}/transactions`,
      { units, tradeDate, txnType: 'purchase', subPartner: 'Parvel' },
      { headers: PARTNER, ...NO_TIMEOUT },
    ),

  getOrderDetails: ({ params, ...order }: OrderKey & { params?: Query }) =>
    host.get<UnlistedOrderDetails>(orderPath(order), { params }),

  updateOrder: ({ paymentType, ...order }: OrderKey & { paymentType: UnlistedPaymentType }) =>
    host.post<UnlistedPaymentOrder>(
      orderPath(order),
      { paymentType },
      { headers: PARTNER, ...NO_TIMEOUT },
    ),

  updateOrderStatus: ({ status, ...order }: OrderKey & { status: string }) =>
    host.post(orderPath(order), { status }, NO_TIMEOUT),

  cancelOrderStatus: (order: OrderKey) => host.post(orderPath(order), { status: 'failed' }),

  /** Sends nothing: what the payment gateway's checkout is opened with. */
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
    host.post<{ paymentStatus?: string }>(
      `unlisted/equities/pg/callback/${pathSegment(isin)}`,
      data,
      NO_TIMEOUT,
    ),

  setConsent: ({
    headers,
    data,
  }: {
    headers?: Headers;
    data: { consent: boolean; type: string };
  }) => host.post<never, ConsentAnswer>('users/setConsent', data, { headers }),

  createIntent: ({ isin, headers, data }: { isin: string; headers?: Headers; data: object }) =>
    host.post(`zefbonds/users/intent/${pathSegment(isin)}`, data, { headers }),

  getPortfolioTransactions: ({ isin }: { isin: string }) =>
    host.get<UnlistedTransaction[]>(
      `unlisted/equities/portfolio/${pathSegment(isin)}/transactions`,
    ),

  getOverallPortfolioTransactions: () =>
    host.get<UnlistedTransaction[]>('unlisted/equities/portfolio/transactions'),

  getPendingTransactionList: () =>
    host.get<UnlistedTransaction[]>('unlisted/equities/portfolio/transactions?pendingTxns=true'),

  cancelPendingTransactions: () => host.post('unlisted/equities/portfolio/transactions/cancelAll'),

  generateEsignUrl: ({ orderId }: { orderId: string }) =>
    host.post<{ eSigningUrl?: string }>(
      'zefbonds/digio/esigningUrlForUnlistedEquities',
      { Platform: 'app', orderId },
      { headers: forProduct() },
    ),

  /** Takes the whole address to which the signing page returned. */
  handleDigioRedirection: (url: string) =>
    apiClient.get<ApiResponse<{ orderId?: string }>>(url, NO_TIMEOUT),

  getBasketAssetProducts: ({ isin, params }: { isin: string; params?: Query }) =>
    host.get(`unlisted/equities/baskets/${pathSegment(isin)}?populate=true`, { params }),

  getBasketPrices: ({ isin, units, params }: { isin: string; units: number; params?: Query }) =>
    host.get(`unlisted/equities/baskets/${pathSegment(isin)}/prices?units=${pathSegment(units)}`, {
      params,
    }),
};

import { type ApiResponse, apiClient } from '@/http/apiClient';
import { NO_TIMEOUT } from '@/http/noTimeout';
import { createProductHost, forProduct } from '@/http/productHost';
import { API_ENDPOINT } from '@/settings/environments';
import { pathSegment } from '@/utils/pathSegment';
import type {
  AssetRecord,
  CouponRow,
  InvestmentAmountRecord,
  OrderRecord,
  PortfolioRecord,
  PriceRecord,
  RazorpayCheckoutOptions,
  TransactionRecord,
} from './bondRecords';
import { CHECKOUT_BRAND } from './checkoutBrand';
import type { UserProfile } from './userRecords';

type Query = Record<string, string | number>;
type HeaderMap = Record<string, string>;

/** What a request is about: the asset in the header, and anything for the query. */
interface Scope {
  product?: string;
  params?: Query;
}

interface Sent<Data> {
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

const getBonds = (params?: Query) => host.get<AssetRecord[]>('zefbonds/bonds', { params });

const getPrice = ({ product = '', params }: Scope) =>
  host.get<PriceRecord>('zefbonds/getPrice', { params, headers: forProduct(product) });

/**
 * Bonds, market-linked debentures and public issues. Every request returns the server's answer
 * untouched.
 */
export const BondsService = {
  /** Pages of partners lead back to the build's own main API, even after a switch by staff. */
  ZEF_ENDPOINT: API_ENDPOINT,
  setEndPoint: host.setEndPoint,
  getWebEndPoint: host.getWebEndPoint,

  /** Every asset, or only the one whose code is given as `product`. */
  getBonds,
  getAsset: getBonds,

  getBondPrice: getPrice,
  getAssetPrice: getPrice,

  getPans: ({ product, params }: Scope = {}) =>
    host.get<UserProfile[]>('zefbonds/users/getPans', {
      params,
      headers: forProduct(product || 'default'),
    }),

  getTimeline: ({ product, params }: Scope = {}) =>
    host.get<TransactionRecord[]>('zefbonds/pg/timeline', {
      params,
      headers: forProduct(product || 'default'),
    }),

  getPortfolio: ({ product, params }: Scope = {}) =>
    host.get<PortfolioRecord>('zefbonds/users/portfolio', {
      params,
      headers: forProduct(product || 'viri0'),
    }),

  getCoupons: (options: { headers: HeaderMap; params: Query }) =>
    host.get<CouponRow[]>('zefbonds/getCoupons', options),

  getInvestmentAmount: ({ headers, data }: Sent<{ units: number; product: string }>) =>
    host.post<InvestmentAmountRecord>('zefbonds/getInvestmentAmount', data, { headers }),

  /** `dpId` is the first half of a demat number. */
  validateDematNumber: ({ headers, dpId }: { headers: HeaderMap; dpId: string }) =>
    host.post('dpList/validate', { dpId }, { headers }),

  createOrder: ({
    headers,
    data,
  }: Sent<{ units: number } & Record<'product' | 'ISIN' | 'custId' | 'demat' | 'pan', string>>) =>
    host.post<OrderRecord>('zefbonds/pg/purchase', data, { headers, ...NO_TIMEOUT }),

  getOrderDetails: (options: { headers: HeaderMap; params: Query }) =>
    host.get<OrderRecord>('zefbonds/pg/getOrderDetails', options),

  getESignUrlForBonds: ({
    headers,
    data,
  }: Sent<{ Platform: 'app' } & Record<'orderId' | 'pan' | 'email', string>>) =>
    host.post<{ eSigningUrl?: string }>('zefbonds/digio/getEsigningUrlForBonds', data, {
      headers,
      withCredentials: true,
    }),

  /** Asks for the address to which a partner has sent the user back. */
  handleDigioRedirection: <Data = OrderRecord>(address: string) =>
    apiClient.get<ApiResponse<Data>>(address, NO_TIMEOUT),

  updatePaymentOrder: ({
    headers,
    data,
  }: Sent<{ updatedOrder: { paymentType: 'NEFT' }; orderId: string }>) =>
    host.post('zefbonds/pg/update', data, { headers, ...NO_TIMEOUT }),

  /** Reports how the checkout ended. */
  sendRazorpayPayload: ({ product, data }: { product: string; data: object }) =>
    host.post<{ paymentStatus?: string }>(
      `zefbonds/pg/callback/${pathSegment(product)}`,
      data,
      NO_TIMEOUT,
    ),

  redeem: () => host.get('zefbonds/redeem', { headers: forProduct(), ...NO_TIMEOUT }),

  getRank: () =>
    host.post<{ rank?: number }>(
      'waitlist/getRank',
      { product: 'parvelSubscription' },
      { headers: forProduct('parvelSubscription') },
    ),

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

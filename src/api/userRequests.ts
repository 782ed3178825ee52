import type { AxiosRequestConfig } from 'axios';
import type { CheckpointQuery } from '@/constants/checkpoints';
import { type ApiResponse, apiClient } from '@/http/apiClient';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { forProduct } from '@/http/productHost';
import { platformName } from '@/platform/platformName';
import { pathSegment } from '@/utils/pathSegment';
import type {
  BankAccount,
  CheckpointResults,
  CugProducts,
  MilestoneBadge,
  PanHolder,
  ThirdPartyData,
  UserDocument,
  UserProfile,
  UserStateRecord,
} from './userRecords';

/** Which checkpoints are asked for, and whose. */
interface UserCheckpoints extends CheckpointQuery {
  pan: string;
  email: string;
  product?: string;
  productType?: string;
}

interface Consent {
  consent: boolean;
  type: string;
}

interface HypervergeQuery {
  product?: string;
  params?: Record<string, string>;
}

const PRODUCT: AxiosRequestConfig = { headers: forProduct() };

const get = <Data, More = object>(path: string, options?: AxiosRequestConfig) =>
  apiClient.get<ApiResponse<Data> & More>(ZEF_ENDPOINT + path, options);

const post = <Data, More = object>(path: string, body?: object, options?: AxiosRequestConfig) =>
  apiClient.post<ApiResponse<Data> & More>(ZEF_ENDPOINT + path, body, options);

/** What the main API is asked about a user. Every request returns the server's answer untouched. */
export const userRequests = {
  getThirdPartyData: () => get<ThirdPartyData>('users/thirdpartyData', PRODUCT),

  /** Saves some of the user's details and leaves the others as they are. */
  updateThirdPartyData: (changes: ThirdPartyData) =>
    post<{ thirdPartyData?: ThirdPartyData }>('users/thirdpartyData', changes, PRODUCT),

  getPans: () => get<UserProfile[]>('zefbonds/users/getPans', PRODUCT),

  getUserDocsWithPan: (pan: string) =>
    post<UserDocument[]>('users/getUserDocsWithPan', { pan }, PRODUCT),

  /** Hands the KYC in for its review. */
  processUserDocs: () => post('zefbonds/users/processUserDocuments', {}, PRODUCT),

  processUser: () => get('zefbonds/users/processUser', PRODUCT),

  getDigiLockerLink: () =>
    post<{ kycRedirectionUrl?: string }>(
      'zefbonds/digio/onboarding/createKycRequest',
      { platform: 'app' },
      PRODUCT,
    ),

  isValidKYCCheck: (pan: string) =>
    post<{ description?: { action?: string } }>('cvl/users/isKYCValid', { pan }, PRODUCT),

  validatePAN: (pan: string) =>
    post<PanHolder>('digioEsign/getUserNameFromPan', { pan, product: 'zefBonds' }, PRODUCT),

  /** Also tells whether name and date of birth ("DD-MM-YYYY") are those of the PAN. */
  getUserNameFromPan: (holder: { pan: string; dob: string; name: string; product: 'zefBonds' }) =>
    post<PanHolder>('digioEsign/getUserNameFromPan', holder, PRODUCT),

  /** The first 8 characters of a demat account name its depository participant. */
  validateDemat: (dpId: string) =>
    post<{ dpId?: string; dpName?: string }[]>('dpList/validate', { dpId }, PRODUCT),

  ifscValidator: (ifsc: string) =>
    get<{ bank?: string; branch?: string }>(`razorpay/validate/ifsc/${pathSegment(ifsc)}`, PRODUCT),

  verifyBankPennyDrop: ({
    ifscCode,
    accountNumber,
    nameInBank,
    accountType,
  }: Record<'ifscCode' | 'accountNumber' | 'nameInBank' | 'accountType', string>) =>
    post<{ result?: { isNreAccount?: boolean } }>(
      'hyperverge/kyc/bank/pennydrop',
      { ifscCode, accountNumber, nameInBank, accountType },
      PRODUCT,
    ),

  /** An account that is not accepted at once gets an id to ask with until it is known. */
  verifyBank: ({ name, ifsc, accountNumber }: Record<'name' | 'ifsc' | 'accountNumber', string>) =>
    post<never, { allowBank?: boolean; result?: { validationRequestId?: string } }>(
      'bse/banks/verify',
      { name, ifsc, accountNumber },
      PRODUCT,
    ),

  getBankVerificationStatus: ({ validationRequestId }: { validationRequestId: string }) =>
    get<never, { result?: string; allowBank?: boolean }>('bse/banks/verify/status', {
      params: { validationRequestId },
    }),

  addBank: ({
    pan,
    ifsc,
    name,
    product,
    accountType,
    accountNumber,
  }: Record<'pan' | 'ifsc' | 'name' | 'product' | 'accountType' | 'accountNumber', string>) =>
    post<never, { result?: BankAccount }>(
      'bank/accounts',
      { pan, ifsc, name, product, accountType, accountNumber },
      { headers: { 'X-product': 'zefbonds:default' } },
    ),

  /** Which checkpoints a user has passed, looked up anew. */
  getUserStates: ({ headers, data }: { headers?: Record<string, string>; data: UserCheckpoints }) =>
    post<never, { results?: CheckpointResults }>(
      'stats/checkpoints/status',
      { ...data, skipCache: true },
      { headers },
    ),

  /** The user's next step, be it after an action such as "paymentSuccess". */
  getCurrentUserState: ({ currentAction = '' }: { currentAction?: string } = {}) =>
    get<UserStateRecord>('userStates', { params: currentAction ? { currentAction } : undefined }),

  /** Its answer spells success with three s. */
  setConsent: ({ headers, data }: { headers: Record<string, string>; data: Consent }) =>
    post<never, { successs?: boolean }>('users/setConsent', data, { headers }),

  cugUser: () => post<CugProducts>('cug/products', {}, PRODUCT),

  deleteUser: () => post('users/delete'),

  /** From now on the server reaches the user on this phone. */
  saveFcmToken: ({ fcmToken }: { fcmToken: string }) =>
    post<never, { result?: { email?: string; userId?: string } }>('readInbox/saveFcmToken', {
      fcmToken,
      Platform: platformName,
    }),

  getBadgeData: () => get<MilestoneBadge[]>('plg/badge/user/details', PRODUCT),

  getAuthStats: () => get('authStatus', { withCredentials: true }),

  getCompanyStats: () => get('content/stats'),

  syncHypervergeData: ({ product, params }: HypervergeQuery) =>
    get('hyperverge/syncKycResult', { params, headers: forProduct(product) }),

  hypervergeData: ({ product, params }: HypervergeQuery) =>
    get('hyperverge/user', { params, headers: forProduct(product) }),
};

import type { AxiosRequestConfig } from 'axios';
import type { CheckpointQuery } from '@/constants/checkpoints';
import { apiClient } from '@/http/apiClient';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { NO_TIMEOUT } from '@/http/noTimeout';
import { parseData, parseEnvelope, parseFields } from '@/http/parseResponse';
import { productHeader } from '@/http/productHost';
import { platformName } from '@/platform/platformName';
import { pathSegment } from '@/utils/pathSegment';
import { flag, list, record, text } from '@/utils/schema';
import { acceptAnyBody } from './acceptAnyBody';
import { orNone } from './orNone';
import type { ThirdPartyData } from './userRecords';
import {
  bankAccountSchema,
  checkpointResultsSchema,
  cugProductsSchema,
  milestoneBadgeSchema,
  panHolderSchema,
  thirdPartyDataSchema,
  userDocumentSchema,
  userProfileSchema,
  userStateSchema,
} from './userRecords';

/** The checkpoints to query and the user they belong to. */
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

const PRODUCT: AxiosRequestConfig = { headers: productHeader() };

const get = (path: string, options?: AxiosRequestConfig) =>
  apiClient.get(ZEF_ENDPOINT + path, options).then(parseEnvelope);

const post = (path: string, body?: object, options?: AxiosRequestConfig) =>
  apiClient.post(ZEF_ENDPOINT + path, body, options).then(parseEnvelope);

/** User requests to the main API. */
export const userRequests = {
  getThirdPartyData: () =>
    orNone(get('users/thirdpartyData', PRODUCT)).then(parseData(thirdPartyDataSchema)),

  /** Saves some of the user's details and leaves the others as they are. */
  updateThirdPartyData: (changes: ThirdPartyData) =>
    post('users/thirdpartyData', changes, PRODUCT).then(
      parseData(record({ thirdPartyData: thirdPartyDataSchema })),
    ),

  getPans: () =>
    orNone(get('zefbonds/users/getPans', PRODUCT)).then(parseData(list(userProfileSchema))),

  getUserDocsWithPan: (pan: string) =>
    orNone(post('users/getUserDocsWithPan', { pan }, PRODUCT)).then(
      parseData(list(userDocumentSchema)),
    ),

  /** Submits the KYC for review. */
  processUserDocs: () => post('zefbonds/users/processUserDocuments', {}, PRODUCT),

  processUser: () => get('zefbonds/users/processUser', PRODUCT).catch(acceptAnyBody),

  getDigiLockerLink: () =>
    post('zefbonds/digio/onboarding/createKycRequest', { platform: 'app' }, PRODUCT).then(
      parseData(record({ kycRedirectionUrl: text })),
    ),

  isValidKYCCheck: (pan: string) =>
    post('cvl/users/isKYCValid', { pan }, PRODUCT).then(
      parseData(record({ description: record({ action: text }) })),
    ),

  validatePAN: (pan: string) =>
    post('digioEsign/getUserNameFromPan', { pan, product: 'zefBonds' }, PRODUCT).then(
      parseData(panHolderSchema),
    ),

  /** Also checks that the name and date of birth ("DD-MM-YYYY") match the PAN. */
  getUserNameFromPan: (holder: { pan: string; dob: string; name: string; product: 'zefBonds' }) =>
    post('digioEsign/getUserNameFromPan', holder, PRODUCT).then(parseData(panHolderSchema)),

  /**
   * `dpId` is the first 8 characters of a demat number and identifies the depository participant.
   */
  validateDemat: (dpId: string) =>
    post('dpList/validate', { dpId }, PRODUCT).then(
      parseData(list(record({ dpId: text, dpName: text }))),
    ),

  ifscValidator: (ifsc: string) =>
    get(`razorpay/validate/ifsc/${pathSegment(ifsc)}`, PRODUCT).then(
      parseData(record({ bank: text, branch: text })),
    ),

  verifyBankPennyDrop: ({
    ifscCode,
    accountNumber,
    nameInBank,
    accountType,
  }: Record<'ifscCode' | 'accountNumber' | 'nameInBank' | 'accountType', string>) =>
    post(
      'hyperverge/kyc/bank/pennydrop',
      { ifscCode, accountNumber, nameInBank, accountType },
      PRODUCT,
    ).then(parseData(record({ result: record({ isNreAccount: flag }) }))),

  /** If the account isn't accepted at once, returns an id for polling the result. */
  verifyBank: ({ name, ifsc, accountNumber }: Record<'name' | 'ifsc' | 'accountNumber', string>) =>
    post('bse/banks/verify', { name, ifsc, accountNumber }, PRODUCT).then(
      parseFields({ allowBank: flag, result: record({ validationRequestId: text }) }),
    ),

  getBankVerificationStatus: ({ validationRequestId }: { validationRequestId: string }) =>
    get('bse/banks/verify/status', {
      params: { validationRequestId },
    }).then(parseFields({ result: text, allowBank: flag })),

  addBank: ({
    pan,
    ifsc,
    name,
    product,
    accountType,
    accountNumber,
  }: Record<'pan' | 'ifsc' | 'name' | 'product' | 'accountType' | 'accountNumber', string>) =>
    post(
      'bank/accounts',
      { pan, ifsc, name, product, accountType, accountNumber },
      { headers: { 'X-product': 'zefbonds:default' }, ...NO_TIMEOUT },
    ).then(parseFields({ result: bankAccountSchema })),

  /** Fetches the checkpoints that the user has passed, bypassing the server's cache. */
  getUserStates: ({ headers, data }: { headers?: Record<string, string>; data: UserCheckpoints }) =>
    post('stats/checkpoints/status', { ...data, skipCache: true }, { headers }).then(
      parseFields({ results: checkpointResultsSchema }),
    ),

  /** Fetches the user's next step, optionally after an action such as "paymentSuccess". */
  getCurrentUserState: ({ currentAction = '' }: { currentAction?: string } = {}) =>
    get('userStates', { params: currentAction ? { currentAction } : undefined }).then(
      parseData(userStateSchema),
    ),

  /** The response misspells `success` as `successs`. */
  setConsent: ({ headers, data }: { headers: Record<string, string>; data: Consent }) =>
    post('users/setConsent', data, { headers }).then(parseFields({ successs: flag })),

  cugUser: () => post('cug/products', {}, PRODUCT).then(parseData(cugProductsSchema)),

  deleteUser: () => post('users/delete'),

  /** Registers this device for push notifications. */
  saveFcmToken: ({ fcmToken }: { fcmToken: string }) =>
    post('readInbox/saveFcmToken', {
      fcmToken,
      Platform: platformName,
    }).then(parseFields({ result: record({ email: text, userId: text }) })),

  getBadgeData: () =>
    get('plg/badge/user/details', PRODUCT).then(parseData(list(milestoneBadgeSchema))),

  getAuthStats: () => get('authStatus', { withCredentials: true }),

  getCompanyStats: () => get('content/stats'),

  syncHypervergeData: ({ product, params }: HypervergeQuery) =>
    get('hyperverge/syncKycResult', { params, headers: productHeader(product) }),

  hypervergeData: ({ product, params }: HypervergeQuery) =>
    get('hyperverge/user', { params, headers: productHeader(product) }),
};

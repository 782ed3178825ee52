import { apiClient } from '@/http/apiClient';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { parseData, parseEnvelope } from '@/http/parseResponse';
import { productHeader } from '@/http/productHost';
import { list, number, record, text, unchecked } from '@/utils/schema';

const PRODUCT = 'parvelSubscription';

const get = (path: string) => apiClient.get(ZEF_ENDPOINT + path).then(parseEnvelope);

const postForProduct = (path: string) =>
  apiClient
    .post(ZEF_ENDPOINT + path, { product: PRODUCT }, { headers: productHeader(PRODUCT) })
    .then(parseEnvelope);

/** The waitlist, plus legacy referral and KYC vendor requests. */
export const WaitlistService = {
  getRank: () => postForProduct('waitlist/getRank').then(parseData(record({ rank: number }))),
  enqueueUser: () => postForProduct('waitlist/enqueue'),
  getReferralCode: () => get('ref/getCode').then(parseData(text)),
  getReferralList: () =>
    get('users/myReferrals').then(parseData(record({ referrals: list(unchecked) }))),
  getAccessToken: () => get('hyperverge/getToken'),
  getInitialDataHyperverge: () => get('hyperverge/initialData'),
};

import { apiClient } from '@/http/apiClient';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { parseData, parseEnvelope } from '@/http/parseResponse';
import { forProduct } from '@/http/productHost';
import { list, number, record, text, unchecked } from '@/utils/schema';

const PRODUCT = 'parvelSubscription';

const ask = (path: string) => apiClient.get(ZEF_ENDPOINT + path).then(parseEnvelope);

const askForProduct = (path: string) =>
  apiClient
    .post(ZEF_ENDPOINT + path, { product: PRODUCT }, { headers: forProduct(PRODUCT) })
    .then(parseEnvelope);

/** The waitlist, and older calls of the referrals and the KYC vendor. */
export const WaitlistService = {
  getRank: () => askForProduct('waitlist/getRank').then(parseData(record({ rank: number }))),
  enqueueUser: () => askForProduct('waitlist/enqueue'),
  getReferralCode: () => ask('ref/getCode').then(parseData(text)),
  getReferralList: () =>
    ask('users/myReferrals').then(parseData(record({ referrals: list(unchecked) }))),
  getAccessToken: () => ask('hyperverge/getToken'),
  getInitialDataHyperverge: () => ask('hyperverge/initialData'),
};

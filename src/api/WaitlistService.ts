import { type ApiResponse, apiClient } from '@/http/apiClient';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { forProduct } from '@/http/productHost';

const PRODUCT = 'parvelSubscription';

const ask = <Data>(path: string) => apiClient.get<ApiResponse<Data>>(ZEF_ENDPOINT + path);

const askForProduct = <Data>(path: string) =>
  apiClient.post<ApiResponse<Data>>(
    ZEF_ENDPOINT + path,
    { product: PRODUCT },
    { headers: forProduct(PRODUCT) },
  );

/** The waitlist, and older calls of the referrals and the KYC vendor. */
export const WaitlistService = {
  getRank: () => askForProduct<{ rank?: number }>('waitlist/getRank'),
  enqueueUser: () => askForProduct('waitlist/enqueue'),
  getReferralCode: () => ask<string>('ref/getCode'),
  getReferralList: () => ask<{ referrals?: unknown[] }>('users/myReferrals'),
  getAccessToken: () => ask('hyperverge/getToken'),
  getInitialDataHyperverge: () => ask('hyperverge/initialData'),
};

import type { KYCStatus } from '@/constants/kyc';
import { HttpError } from '@/http/HttpError';
import { reloadKycState } from '@/services/reloadKycState';
import { store } from '@/store/store';
import { fetchUserKyc } from '@/store/usStocks';

const CHECK_FAILED = 'We could not check your account. Please try again.';

/** The store's operations reject with a text for the log. */
const failWith = (message: string) => () => {
  throw new HttpError('notSent', undefined, message);
};

export const readKyc = async (): Promise<KYCStatus> =>
  (await reloadKycState()) ?? failWith(CHECK_FAILED)();

export const readAccount = (failure = CHECK_FAILED) =>
  store.dispatch(fetchUserKyc()).unwrap().catch(failWith(failure));

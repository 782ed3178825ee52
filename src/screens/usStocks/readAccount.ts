import { HttpError } from '@/http/HttpError';
import { store } from '@/store/store';
import { fetchKYCState } from '@/store/userKYC/operations';
import { fetchUserKyc } from '@/store/usStocks';

const CHECK_FAILED = 'We could not check your account. Please try again.';

/** The store's operations reject with a text for the log. */
const failWith = (message: string) => () => {
  throw new HttpError('notSent', undefined, message);
};

export const readKyc = () => store.dispatch(fetchKYCState()).unwrap().catch(failWith(CHECK_FAILED));

export const readAccount = (failure = CHECK_FAILED) =>
  store.dispatch(fetchUserKyc()).unwrap().catch(failWith(failure));

import type { USStocksKycStatus } from '@/api/USStocksService';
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

/**
 * Call it before the user hears of the account. The store may not know of it yet: it ignores a response
 * that comes after that of a newer request.
 */
export async function storeAccount(account: USStocksKycStatus): Promise<void> {
  const isStored = Boolean(store.getState().usStocks.kyc.customerId);
  if (account.customerId && !isStored) await store.dispatch(fetchUserKyc(account));
}

export async function readAccount(failure = CHECK_FAILED): Promise<USStocksKycStatus> {
  const account = await store.dispatch(fetchUserKyc()).unwrap().catch(failWith(failure));
  await storeAccount(account);
  return account;
}

/*
 * Loads the user's payout accounts into the store. A fetching flag encloses the request, and a
 * refusal in the body is thrown as an error, so that it ends in the same toast as a failed
 * request.
 */
import { BullionsService } from '@/api/BullionsService';
import type { BullionPayoutAccounts, PartnerResponse } from '@/api/bullionRecords';
import { watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { setIsFetchingPaymentIds, setPaymentIds } from './bullions';
import type { Operation } from './operation';

/**
 * A body without `success` counts as accounts; an explicit false is what marks a refusal.
 */
const isAccounts = (body: BullionPayoutAccounts | PartnerResponse): body is BullionPayoutAccounts =>
  body.success !== false;

/** Fetches the accounts that can receive the proceeds of a sale. */
export const getPaymentIds = (): Operation => async (dispatch) => {
  // Created before the request, so that a sign-out while it is pending keeps its outcome out of
  // the next session.
  const hasSignedOut = watchSignOut();
  dispatch(setIsFetchingPaymentIds(true));
  try {
    const { data: body } = await BullionsService.getPaymentIds();
    if (!isAccounts(body)) throw new Error(body.message);
    if (!hasSignedOut()) dispatch(setPaymentIds(body));
  } catch (error) {
    const reason =
      (error as Error).message || 'Something went wrong, unable to get payment details';
    if (!hasSignedOut()) showToast('error', reason);
  }
  if (!hasSignedOut()) dispatch(setIsFetchingPaymentIds(false));
};

import { BullionsService } from '@/api/BullionsService';
import type { BullionPayoutAccounts, PartnerAnswer } from '@/api/bullionRecords';
import { watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { setIsFetchingPaymentIds, setPaymentIds } from './bullions';
import type { Operation } from './operation';

const holdsAccounts = (
  answer: BullionPayoutAccounts | PartnerAnswer,
): answer is BullionPayoutAccounts => answer.success !== false;

/** The accounts that the money of a sale can go to. */
export const getPaymentIds = (): Operation => async (dispatch) => {
  const wasReset = watchSignOut();
  dispatch(setIsFetchingPaymentIds(true));
  try {
    const { data: answer } = await BullionsService.getPaymentIds();
    if (!holdsAccounts(answer)) throw new Error(answer.message);
    if (!wasReset()) dispatch(setPaymentIds(answer));
  } catch (error) {
    const reason = (error as Error).message;
    showToast('error', reason || 'Something went wrong, unable to get payment details');
  }
  if (!wasReset()) dispatch(setIsFetchingPaymentIds(false));
};

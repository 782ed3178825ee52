/*
 * Chooses the state, message and target screen of the home screen's card. An unapproved KYC takes
 * precedence over everything else; after approval, the share orders decide between finishing a
 * purchase, a bare state and an invitation to invest.
 */
import type { UserStateRecord } from '@/api/userRecords';
import { firstMissing } from '../kyc/review';
import type { KycRecord } from '../kyc/types';
import type { Order } from '../orders';

type NextStep = Pick<UserStateRecord, 'state' | 'msg' | 'action'>;

const toScreen = (screen: string, params: Record<string, unknown> = {}) => ({
  app: { screen, params },
});

/** The KYC's progress and its next step. */
function kycStep(kyc: KycRecord): NextStep {
  const { details, documents, rejectRemarks, submittedAt } = kyc;
  const action = toScreen('Profile');
  // Only the first remark is shown. It is checked before `submittedAt`, so a KYC that was
  // submitted and then rejected asks for the correction instead of saying that it is being
  // checked.
  const [rejected] = rejectRemarks;
  if (rejected) {
    return { state: 'demat', msg: `One more look at your KYC\n${rejected.remarks}`, action };
  }
  if (submittedAt) {
    return {
      state: 'submitted',
      msg: 'We are checking your KYC\nThis takes about one working day.',
    };
  }
  const missing = firstMissing(kyc);
  const continueStep = (state: UserStateRecord['state']): NextStep => ({
    state,
    msg: `Continue your KYC\nNext: ${missing ? `your ${missing}` : 'submit it for review'}`,
    action,
  });
  // Checked from the last step back to the first, so the furthest one reached names the state:
  // with both a PAN and an address, it is 'address'. The message names what is missing, which can
  // belong to an earlier step.
  if (details.demat) return continueStep('demat');
  // A failed bank verification doesn't count as progress and falls through to the earlier steps.
  if (details.bankVerified && details.bankVerified.status !== 'verification failed') {
    return continueStep('bank');
  }
  if (details.addressDetails) return continueStep('address');
  if (documents.length > 0) return continueStep('pan');
  if (details.pan) return continueStep('panTxt');
  const msg = 'Complete your KYC\nIt takes three minutes. Keep your PAN at hand.';
  return { state: 'signup', msg, action };
}

/** The next-step card on the home screen. Investors with nothing pending get no message. */
export function nextStep(kyc: KycRecord, shareOrders: readonly Order[]): NextStep {
  if (!kyc.isApproved) return kycStep(kyc);
  // Takes the last match in the list, so an older unpaid order is ignored if a newer one is open.
  const open = shareOrders.findLast(({ paidAt, ended }) => !paidAt && !ended);
  // Once a way to pay has been chosen, the money may be on its way.
  if (open && !open.paymentType) {
    const { ISIN: isin, product: assetCode, displayName } = open;
    return {
      state: 'intent',
      msg: `Complete your purchase\nYour order of ${displayName} has not been placed yet.`,
      action: toScreen('UnlistedEquityAssetDetailsScreen', { category: 'live', isin, assetCode }),
    };
  }
  // Having paid once is enough to drop the invitation, even if that order ended later.
  if (open || shareOrders.some(({ paidAt }) => paidAt)) return { state: 'kyc' };
  return {
    state: 'kyc',
    msg: 'You are ready to invest\nGet 0.25% off your first unlisted shares.',
    action: toScreen('HomeScreen', { segment: 'unlistedEquities' }),
  };
}

/*
 * Runs the check of a bank account from the press of Next to the sheet or step that follows.
 * `check` sends the account, settles a lost answer by reading the stored record, and hands over to
 * the success or refusal path. The work can outlive the screen, so after waiting it looks at
 * `hasSignedOut` and `isOpen`: a sign-out stops it, and a closed wizard gets toasts and a reload
 * instead of sheets.
 */
import { useRef, useState } from 'react';
import { UserService } from '@/api/UserService';
import { findUpload } from '@/components/kyc/runningUploads';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { useIsMounted } from '@/hooks/useIsMounted';
import { isTurnedDown } from '@/http/HttpError';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { showProgressToast, showResultToast, showToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import { reloadAfterKycChange } from '@/services/reloadKycState';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { trackChange } from '@/store/userKYC/changes';
import { fetchTPDData } from '@/store/userKYC/operations';
import { leaveStep } from '@/store/userKYC/refresh';
import { trackStep } from '@/store/userKYC/runningSaves';
import {
  editStep,
  markChanged,
  proveAccount,
  selectKYCState,
  setCurrentStep,
} from '@/store/userKYC/userKYC';
import { type BankAccount, hasBankDetailsChanged } from './bankForm';

/** The refusals, with what is said to a user who has closed the wizard. */
const REFUSALS = {
  failure: 'Your bank verification failed. Please upload a copy of your bank proof.',
  unchecked: 'We could not check your bank account. Please try again.',
  nre: 'Your bank account was not added. Addition of NRE account is not permitted.',
};
type Refusal = keyof typeof REFUSALS;

type BankSheet = 'verifying' | 'success' | Refusal;

/** From a refusal to the sheet that explains it. */
const REFUSAL_DELAY_MS = 1000;

const UPDATE_FAILED = 'Unable to update bank details. Please try again later.';

const log = (eventName: string) => AnalyticsService.logEvent({ eventName });

/**
 * An NRE account arrives as a successful answer, so it is told apart by the flag in the data.
 */
async function sendPennyDrop(
  account: BankAccount,
): Promise<'verified' | 'nre' | 'failed' | 'lost'> {
  try {
    const { success, data } = (await trackChange(UserService.verifyBankPennyDrop(account))).data;
    if (!success) return 'failed';
    return data?.result?.isNreAccount ? 'nre' : 'verified';
  } catch (error) {
    // An error that is not a clear refusal leaves the outcome unknown, hence `lost` and not
    // `failed`.
    return isTurnedDown(error) ? 'failed' : 'lost';
  }
}

/** Verifies an account with the bank, and runs the sheets and moves that follow. */
export function usePennyDrop() {
  const dispatch = useAppDispatch();
  const { kycStatus, tpdData } = useAppSelector(selectKYCState);
  const [sheet, setSheet] = useState<BankSheet>();
  // Passed without calling it: React runs it once on the first render and keeps the function it
  // returns.
  const [hasSignedOut] = useState(watchSignOut);
  const attempts = useRef(0);
  const isOpen = useIsMounted();

  const closeSheet = () => setSheet(undefined);

  async function explain(refusal: Refusal) {
    const attempt = attempts.current;
    // The counter drops an outdated explanation. If attempt 1 is refused and the user submits
    // again within the second, the counter is 2 by then and the old sheet does not cover the new
    // check.
    if (!(await waitSignedIn(REFUSAL_DELAY_MS)) || attempt !== attempts.current) return;
    if (isOpen.current) setSheet(refusal);
    else showResultToast('error', REFUSALS[refusal]);
  }

  function onBankVerificationFailure() {
    closeSheet();
    void explain('failure');
    if (isOpen.current) dispatch(fetchTPDData());
    else reloadAfterKycChange();
  }

  /** The server stores the result of a check, even if its response has been lost. */
  async function fetchIsVerified({ accountNumber, ifscCode }: BankAccount): Promise<boolean> {
    const { payload } = await dispatch(fetchTPDData());
    if (!payload || typeof payload === 'string') return false;
    // The status alone is not enough, since the stored verification may belong to a former
    // account; number and code must match as well.
    return (
      payload.bankVerified?.status === 'verified' &&
      payload.accountNumber === accountNumber &&
      payload.ifscCode === ifscCode
    );
  }

  async function onBankVerificationSuccess() {
    // For a KYC that isn't rejected, the refreshed record must arrive before success is announced.
    // If it doesn't, the sheet closes with an error and no success events are logged.
    if (kycStatus !== 'REJECTED' && isOpen.current) {
      const refresh = await dispatch(fetchTPDData());
      if (hasSignedOut()) return;
      if (isOpen.current && !fetchTPDData.fulfilled.match(refresh)) {
        closeSheet();
        showToast('error', UPDATE_FAILED);
        return;
      }
    }
    log('App_KYC_Bank_Verfied');
    log('App_SIkycBankverified');
    if (!isOpen.current) {
      reloadAfterKycChange();
      return;
    }
    setSheet('success');
    dispatch(fetchTPDData());
  }

  const verify = (account: BankAccount) => trackStep(check(account));

  async function check(account: BankAccount): Promise<boolean> {
    log(ANALYTICS_EVENTS.US_KYC_BankValidate_Click_Pennydrop.eventName);
    attempts.current += 1;
    // An upload counts as belonging to the former account only if the details have changed.
    const formerProof = hasBankDetailsChanged(account, tpdData) ? findUpload('bank') : undefined;
    if (formerProof) {
      // The server would take it for a proof of the new account.
      const hideProgress = showProgressToast('Uploading the proof of your former account …');
      await formerProof;
      hideProgress();
      if (hasSignedOut()) return false;
    }
    setSheet('verifying');
    // A lost answer gets a second chance below: it becomes `verified` if the stored record shows
    // this account as verified.
    let result = await sendPennyDrop(account);
    if (hasSignedOut()) return false;
    if (result === 'lost') {
      if (await fetchIsVerified(account)) result = 'verified';
      if (hasSignedOut()) return false;
    }
    if (result === 'verified') {
      dispatch(markChanged());
      await onBankVerificationSuccess();
      return true;
    }
    if (result === 'lost') {
      closeSheet();
      void explain('unchecked');
    } else if (result === 'failed') onBankVerificationFailure();
    else void explain('nre');
    return false;
  }

  function moveOn() {
    closeSheet();
    if (!hasSignedOut()) dispatch(leaveStep('BANK_VERIFICATION'));
  }

  function uploadManually(account: BankAccount) {
    log(ANALYTICS_EVENTS.US_KYC_BankValidate_Click_Upload.eventName);
    closeSheet();
    // Stored before the step changes, so that the proof step finds the account when it opens.
    dispatch(proveAccount(account));
    const step = 'BANK_PROOF';
    dispatch(kycStatus === 'IN_PROGRESS' ? setCurrentStep(step) : editStep({ step }));
  }

  return { sheet, verify, closeSheet, moveOn, uploadManually };
}

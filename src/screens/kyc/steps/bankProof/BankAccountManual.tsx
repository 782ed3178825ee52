/*
 * Lets the user prove a bank account with a document when it was not verified automatically. An
 * upload marks the form as uploaded and saves the account as under verification; Next repeats that
 * save if the store doesn't yet show a proof that counts. A replaced document is confirmed by a
 * sheet before the step is left, a first one is not.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { DashedDivider } from '@/components/kyc/DashedDivider';
import { useIsUploading } from '@/components/kyc/runningUploads';
import { SuccessModal } from '@/components/kyc/SuccessModal';
import { useForm } from '@/hooks/useForm';
import { showToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { filesUnderReview } from '@/store/userKYC/completeness';
import { leaveStep } from '@/store/userKYC/refresh';
import { selectKYCState } from '@/store/userKYC/userKYC';
import { Text } from '@/theme/typography';
import { type DocumentSlot, fillSlot } from '../../documents/slots';
import { UploadDoc } from '../../documents/UploadDoc';
import { hasBankDetailsChanged } from '../bank/bankForm';
import { StepButton } from '../StepButton';
import { saveDetails } from '../saveDetails';
import { stepStyles } from '../step';
import { useSuccessSheet } from '../useSuccessSheet';
import { hasBankProofChanged } from './hasBankProofChanged';

const BANK_PROOF: DocumentSlot = { id: 1, isMandatory: true, type: 'bank', name: 'Bank Proof' };

const PROOF_MISSING = 'Please upload your bank proof';
const PROOF_OUTDATED =
  'Your earlier proof does not count for this account. Please upload a new one.';
const SAVE_FAILED = 'Unable to update bank details. Please try again later.';
const MOVE_FAILED = 'An error occurred while updating bank details. Please try again later.';

export function BankAccountManual() {
  const dispatch = useAppDispatch();
  const { userDocs, tpdData, accountToProve } = useAppSelector(selectKYCState);
  const isUploading = useIsUploading(BANK_PROOF.type);
  // Keeps the list from the first render, so that Next can tell whether the proof has changed
  // since the step was opened.
  const [docsAtOpening] = useState(userDocs);
  const { showSuccess, sheetProps } = useSuccessSheet();
  const stored = fillSlot(BANK_PROOF, userDocs);
  const isStored = stored.status === 'UPLOADED';
  // True if no account is waiting for a proof, or if the stored record already equals it in all
  // compared fields.
  const isSaved = !accountToProve || !hasBankDetailsChanged(accountToProve, tpdData);
  // A stored file is not enough: the account must be saved, and the file must be among those under
  // review for it.
  const hasProof = isStored && isSaved && filesUnderReview('bank', tpdData, userDocs).length > 0;

  const saveAccount = () =>
    saveDetails(
      { ...accountToProve, bankVerified: { status: 'verification under process' } },
      SAVE_FAILED,
    );

  function moveOn() {
    AnalyticsService.logEvent({ eventName: 'App_KYC_Bank_Verfied' });
    AnalyticsService.logEvent({ eventName: 'App_SIkycBankverified' });
    dispatch(leaveStep('BANK_PROOF'));
  }

  // An upload counts even if the refreshed list doesn't show it yet.
  const { errors, setValue, isValid, isSubmitting, submit } = useForm({
    initialValues: { isUploaded: false },
    validate: ({ isUploaded }) => ({
      isUploaded: !isUploaded && !hasProof && PROOF_MISSING,
    }),
    async onSubmit() {
      if (!hasProof && !(await saveAccount())) return; // the first try has failed
      // An unchanged proof skips the sheet. Otherwise the move waits for `showSuccess`, and a
      // falsy result, such as after a sign-out, cancels it.
      if (!hasBankProofChanged(docsAtOpening, userDocs) || (await showSuccess())) moveOn();
    },
    onError: () => showToast('error', MOVE_FAILED),
  });

  // A file is stored but doesn't count for this account, so the empty slot is shown with the
  // reason.
  const isOutdated = isStored && !isValid;

  function handleUpload() {
    // Set before the save, so a failed save still leaves Next enabled as the way to try again.
    setValue('isUploaded', true);
    return saveAccount();
  }

  return (
    <View style={stepStyles.stepContainer}>
      <Text defaultStyle={stepStyles.introText}>
        Cancelled cheque, Bank statement, Passbook first page or any other proof.
      </Text>
      <DashedDivider style={stepStyles.divider} />
      <UploadDoc
        document={isOutdated ? BANK_PROOF : stored}
        error={isOutdated ? PROOF_OUTDATED : errors.isUploaded}
        onDocumentUploaded={handleUpload}
      />
      <StepButton
        label="Next"
        disabled={!isValid || isSubmitting || isUploading}
        onPress={submit}
      />
      <SuccessModal text="Bank Proof uploaded" {...sheetProps} />
    </View>
  );
}

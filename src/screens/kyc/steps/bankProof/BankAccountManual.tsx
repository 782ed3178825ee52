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
import { fetchKYCState, fetchTPDData } from '@/store/userKYC/operations';
import { editStep, selectKYCState, setCurrentStep } from '@/store/userKYC/userKYC';
import { Text } from '@/theme/typography';
import { type DocumentSlot, fillSlot } from '../../documents/slots';
import { UploadDoc } from '../../documents/UploadDoc';
import { StepButton } from '../StepButton';
import { stepStyles } from '../step';
import { useSuccessSheet } from '../useSuccessSheet';
import { hasBankProofChanged } from './hasBankProofChanged';

const BANK_PROOF: DocumentSlot = { id: 1, isMandatory: true, type: 'bank', name: 'Bank Proof' };

const PROOF_MISSING = 'Please upload your bank proof';
const PROOF_OUTDATED =
  'Your earlier proof does not count for this account. Please upload a new one.';
const MOVE_FAILED = 'An error occurred while updating bank details. Please try again later.';

export function BankAccountManual() {
  const dispatch = useAppDispatch();
  const { userDocs, kycStatus, tpdData } = useAppSelector(selectKYCState);
  const isUploading = useIsUploading(BANK_PROOF.type);
  const [docsAtOpening] = useState(userDocs);
  const { showSuccess, sheetProps } = useSuccessSheet();
  const stored = fillSlot(BANK_PROOF, userDocs);
  const isStored = stored.status === 'UPLOADED';
  const hasProof = isStored && filesUnderReview('bank', tpdData, userDocs).length > 0;

  function moveOn() {
    AnalyticsService.logEvent({ eventName: 'App_KYC_Bank_Verfied' });
    AnalyticsService.logEvent({ eventName: 'App_SIkycBankverified' });
    if (kycStatus === 'IN_PROGRESS') dispatch(setCurrentStep('LINK_DEMAT'));
    else if (kycStatus === 'COMPLETED') dispatch(editStep({ step: 'LINK_DEMAT' }));
    else if (kycStatus === 'REJECTED') dispatch(fetchKYCState());
  }

  // An upload counts even if the refreshed list doesn't show it yet.
  const { errors, setValue, isValid, isSubmitting, submit } = useForm({
    initialValues: { isUploaded: false },
    validate: ({ isUploaded }) => ({
      isUploaded: !isUploaded && !hasProof && PROOF_MISSING,
    }),
    async onSubmit() {
      if (!hasBankProofChanged(docsAtOpening, userDocs) || (await showSuccess())) moveOn();
    },
    onError: () => showToast('error', MOVE_FAILED),
  });

  const isOutdated = isStored && !isValid;

  function handleUpload() {
    setValue('isUploaded', true);
    dispatch(fetchTPDData()); // the upload changes the account's status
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

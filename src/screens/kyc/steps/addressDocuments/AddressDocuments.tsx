/*
 * Collects the address proof and the PAN card, and leaves the step once the required files are
 * there. Uploads reach the component through userDocs in the store, which fills the slots and
 * decides whether Next is enabled. Pressing Next shows a success sheet if there is something to
 * confirm, and then dispatches leaveStep.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DashedDivider } from '@/components/kyc/DashedDivider';
import { useIsUploading } from '@/components/kyc/runningUploads';
import { SuccessModal } from '@/components/kyc/SuccessModal';
import { useAction } from '@/hooks/useAction';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { updateThirdPartyWithoutKYCFetch } from '@/store/userKYC/operations';
import { leaveStep } from '@/store/userKYC/refresh';
import { selectKYCState } from '@/store/userKYC/userKYC';
import { Space } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { type DocumentSlot, fillSlot } from '../../documents/slots';
import { UploadDoc } from '../../documents/UploadDoc';
import { StepButton } from '../StepButton';
import { stepStyles } from '../step';
import { useSuccessSheet } from '../useSuccessSheet';
import {
  hasDocumentsChanged,
  hasRejectedDocument,
  hasRequiredDocuments,
} from './addressDocumentRules';

/**
 * The type links a slot to its stored document. Changing isMandatory here doesn't change what Next
 * requires, which hasRequiredDocuments decides from its own list of types.
 */
const PAN: DocumentSlot = { id: 1, title: 'PAN card', isMandatory: true, type: 'pan', name: 'PAN' };
const FRONT: DocumentSlot = {
  id: 2,
  title: 'Front',
  isMandatory: true,
  type: 'address',
  name: 'Address (Front)',
};
const BACK: DocumentSlot = {
  id: 3,
  title: 'Back',
  isMandatory: false,
  type: 'address_1',
  name: 'Address (Back)',
};

export function AddressDocuments() {
  const dispatch = useAppDispatch();
  const { userDocs, kycStatus } = useAppSelector(selectKYCState);
  const isUploading = useIsUploading(PAN.type, FRONT.type, BACK.type);
  // State set only on mounting keeps the list as it was when the step opened, while userDocs
  // follows each upload. Reopening the step takes a new snapshot, so changes from an earlier visit
  // don't count.
  const [docsAtOpening] = useState(userDocs);
  const { showSuccess, sheetProps } = useSuccessSheet();

  /** The details record marks which sides of the address proof are on file. */
  function handleDocUpload({ type }: DocumentSlot) {
    // The computed key names the side: the back sends address_1: "XXXX" with addressDocType
    // "address_1". The value is only a marker and not the file.
    const marker = { [type]: 'XXXX', addressDocType: type, productName: 'zefBonds' };
    dispatch(updateThirdPartyWithoutKYCFetch(marker));
  }

  const [handleNextPress, isMoving] = useAction(async () => {
    const isUnfinished = kycStatus === 'IN_PROGRESS' || kycStatus === 'NOT_STARTED';
    // An unfinished or new KYC gets the sheet even without an upload on this visit. Otherwise, as
    // after a rejection, only a document that differs from the snapshot brings it up.
    const isSaved = isUnfinished || hasDocumentsChanged(docsAtOpening, userDocs);
    if (isSaved && !(await showSuccess())) return;
    // Awaited so that the action, and with it the lock on Next, lasts until the step has been
    // left.
    await dispatch(leaveStep('ADDRESS_DOCUMENTS'));
  });

  // Both document rules are needed for Next: the first demands an accepted PAN card and front, and
  // the second also blocks on a rejected back that has a file.
  return (
    <View style={stepStyles.stepContainer}>
      <DashedDivider style={stepStyles.divider} />
      <View style={styles.titles}>
        <Text role="heading" defaultStyle={stepStyles.headingText}>
          Upload address proof
        </Text>
        <Text defaultStyle={stepStyles.introText}>
          Aadhar card, passport, driving license, utility bill, or any other address proof.
        </Text>
      </View>
      <UploadDoc document={fillSlot(FRONT, userDocs)} onDocumentUploaded={handleDocUpload} />
      <UploadDoc document={fillSlot(BACK, userDocs)} onDocumentUploaded={handleDocUpload} />
      <DashedDivider style={stepStyles.divider} />
      <Text role="heading" defaultStyle={stepStyles.headingText}>
        Upload PAN card
      </Text>
      <UploadDoc document={fillSlot(PAN, userDocs)} />
      <DashedDivider style={stepStyles.divider} />
      <StepButton
        label="Next"
        disabled={
          !hasRequiredDocuments(userDocs) ||
          hasRejectedDocument(userDocs) ||
          isMoving ||
          isUploading
        }
        onPress={handleNextPress}
      />
      <SuccessModal text="Documents uploaded" {...sheetProps} />
    </View>
  );
}

const styles = StyleSheet.create({ titles: { gap: Space.S4 } });

/*
 * Links the user's demat account: takes the number, its confirmation, the consent and, for some
 * users, an uploaded CML. getRules condenses the rejection, the KYC state and the stored number
 * into rules, from which the dematForm functions derive the messages, the state of the
 * confirmation field and that of Verify. A submit passes validateForm, then handleSubmit or
 * onEditNext, then saveDemat; success opens the sheet and schedules the move. Typing goes through
 * handleDematInputChange, which keeps messages and confirmation in line with the number.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';
import type { FieldRef } from '@/components/common/inputs/Field';
import { LabeledBorderInput } from '@/components/common/inputs/LabeledBorderInput';
import { DashedDivider } from '@/components/kyc/DashedDivider';
import { useIsUploading } from '@/components/kyc/runningUploads';
import { SuccessModal } from '@/components/kyc/SuccessModal';
import { findMyDematURL, whatIsCML } from '@/constants/helpLinks';
import { useForm } from '@/hooks/useForm';
import { useTimeout } from '@/hooks/useTimeout';
import { failureText } from '@/http/HttpError';
import { showToast } from '@/platform/toast';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { isNonResident } from '@/store/userKYC/completeness';
import { leaveStep, moveLater } from '@/store/userKYC/refresh';
import { selectKYCState } from '@/store/userKYC/userKYC';
import { Text } from '@/theme/typography';
import { type DocumentSlot, fillSlot } from '../../documents/slots';
import { UploadDoc } from '../../documents/UploadDoc';
import { HelpLink } from '../HelpLink';
import { RejectionNotice } from '../RejectionNotice';
import { StepButton } from '../StepButton';
import { type StepProps, stepStyles } from '../step';
import { ConsentRow } from './ConsentRow';
import {
  confirmError,
  type DematForm,
  dematError,
  getInitialState,
  getRules,
  initialError,
  isConfirmEnabled,
  isNumberReady,
  validateForm,
} from './dematForm';
import { DEMAT_LENGTH } from './dematNumber';
import { LabeledDematInput } from './LabeledDematInput';
import { saveDemat } from './saveDemat';

const DEMAT_SUCCESS_MS = 2000;
const KEYBOARD_DISMISS_MS = 1000;

/** The client master list: the participant's statement of the account's details. */
const CML_SLOT: DocumentSlot = {
  id: 1,
  title: 'Upload CML',
  isMandatory: true,
  type: 'cml',
  name: 'CML Proof',
  isHyperLink: true,
  hyperLink: whatIsCML,
  hyperLinkText: 'What is a CML?',
};

export function LinkDemat(step: StepProps) {
  const dispatch = useAppDispatch();
  const schedule = useTimeout();
  const { tpdData, kycStatus, kycMode, userDocs } = useAppSelector(selectKYCState);
  const isUploading = useIsUploading(CML_SLOT.type);
  // Read once: after a save, the new number would count as the one to be replaced.
  const [storedNumber] = useState(tpdData?.demat ?? '');
  // Set by the first real change of the number and never reset, so typing the stored number again
  // still counts as edited.
  const [isEdited, setIsEdited] = useState(false);
  const [isSaved, setIsSaved] = useState(false);

  const rules = getRules(step, { kycStatus, kycMode }, storedNumber);
  const isNri = isNonResident(tpdData);
  // A preview of a KYC in progress stays editable.
  const isReadOnly = kycMode === 'PREVIEW' && kycStatus !== 'IN_PROGRESS';
  const isApproved = kycStatus === 'SUCCESSFUL';
  // NRIs need the CML, and so does anyone whose CML alone was rejected. For others it stays
  // undefined, which hides the upload and lifts the requirement.
  const cml = isNri || rules.rejected === 'cmlOnly' ? fillSlot(CML_SLOT, userDocs) : undefined;

  // The sheet and the move share one duration, so the step changes as the sheet ends.
  function showSuccess() {
    setIsSaved(true);
    dispatch(moveLater('LINK_DEMAT', DEMAT_SUCCESS_MS));
  }

  async function handleSubmit({ demat }: DematForm) {
    // A resident who only had to replace the CML has done so through UploadDoc, so there is
    // nothing left to save. An NRI's number goes through saveDemat even when it is unchanged.
    const isOnlyUpload = !isNri && rules.rejected === 'cmlOnly' && demat === storedNumber;
    if (isOnlyUpload || (await saveDemat(demat))) showSuccess();
  }

  async function onEditNext({ demat }: DematForm) {
    // An unchanged number needs no request, and leaves at once without the sheet.
    if (demat === storedNumber) return dispatch(leaveStep('LINK_DEMAT'));
    if (await saveDemat(demat)) showSuccess();
  }

  const { values, errors, setValue, setErrors, isSubmitting, submit } = useForm({
    initialValues: getInitialState(rules),
    // Still needed although Verify has its own conditions: with only the CML rejected, the button
    // is enabled even if a changed number is unconfirmed.
    validate: (form) => validateForm(form, rules),
    onSubmit: rules.isEditing ? onEditNext : handleSubmit,
    // A message from the server takes precedence: a 500 with 'Try later' shows that text, and one
    // without a message shows the fallback.
    onError: (error) =>
      showToast('error', failureText(error, 'An error occurred while updating demat details.')),
  });

  const confirmInput = useRef<FieldRef>(null);
  function dismissKeyboard() {
    // By now the user may be correcting the first field.
    if (confirmInput.current?.isFocused()) Keyboard.dismiss();
  }

  function handleDematInputChange(field: 'demat' | 'confirm', value: string) {
    if (value === values[field]) return; // the mask dropped the keystroke
    setValue(field, value);
    if (field === 'demat') {
      setIsEdited(true);
      setErrors({ demat: dematError(value, rules) });
      // A confirmation holds for one number only. If 1208160012345678 was confirmed and the first
      // field changes to another number, the user has to confirm again.
      if (value !== values.confirm) setValue('confirm', '');
    } else {
      setErrors({ confirm: confirmError(value, values.demat) });
      // Depends on the length alone, so a full but different confirmation closes the keyboard too,
      // with the mismatch message already set.
      if (value.length === DEMAT_LENGTH) schedule(dismissKeyboard, KEYBOARD_DISMISS_MS);
    }
  }

  const canConfirm = isConfirmEnabled(values.demat, isEdited, rules);
  // In an effect, because the field can take the focus only once it is enabled.
  const numberToConfirm = isEdited && canConfirm ? values.demat : '';
  // Runs when an edited number becomes acceptable, or changes into another acceptable one. Before
  // any edit the value is empty, so opening the step doesn't move the focus.
  useEffect(() => {
    if (numberToConfirm) confirmInput.current?.focus();
  }, [numberToConfirm]);

  // A rejected number shows its message from the start. After the first edit only errors.demat
  // counts, otherwise a valid replacement would keep the old message and block Verify.
  const numberError = errors.demat || (isEdited ? '' : initialError(rules));
  // A file already stored doesn't count while another upload of this type is running.
  const hasCml = !cml || (cml.status === 'UPLOADED' && !isUploading);
  const canVerify = values.hasConsent && !numberError && isNumberReady(values, rules) && hasCml;
  // Reaches the number fields as `editable` and not as `disabled`, so they aren't dimmed during a
  // save.
  const isLocked = isSubmitting || isSaved;
  const numberName = isNri ? 'NRO demat account number' : 'demat account number';

  return (
    <View style={stepStyles.stepContainer}>
      <RejectionNotice
        remarks={step.remarks?.filter(({ type }) => type !== CML_SLOT.type)} // the slot shows its own
        advice="Please link another demat account."
      />
      <Text defaultStyle={stepStyles.introText}>
        {isNri
          ? 'Please add only an NRO demat account number.'
          : 'Any shares you purchase will be credited to this account.'}
      </Text>
      <LabeledDematInput
        label="Demat account number"
        placeholder={`Enter ${numberName}`}
        value={values.demat}
        error={numberError}
        disabled={isReadOnly}
        editable={!isLocked}
        kycStatus={kycStatus}
        onChangeText={(text) => handleDematInputChange('demat', text)}
      />
      {isReadOnly ? (
        <LabeledBorderInput label="DP Name" value={tpdData?.dpName || '--'} editable={false} />
      ) : (
        <LabeledDematInput
          isConfirmInput
          ref={confirmInput}
          label="Confirm demat account number"
          placeholder={`Re-enter ${numberName}`}
          value={values.confirm}
          error={errors.confirm}
          disabled={!canConfirm}
          editable={!isLocked}
          onChangeText={(text) => handleDematInputChange('confirm', text)}
        />
      )}
      {cml && <UploadDoc document={cml} disabled={isReadOnly} kycStatus={kycStatus} />}
      <DashedDivider style={stepStyles.divider} />
      <HelpLink text="How do I find my DEMAT number?" url={findMyDematURL} />
      <ConsentRow
        isChecked={values.hasConsent}
        disabled={isReadOnly}
        onChange={(isChecked) => setValue('hasConsent', isChecked)}
      />
      <StepButton
        label="Verify"
        disabled={!isApproved && (!canVerify || isSaved)}
        isBusy={isSubmitting}
        onPress={isApproved ? () => dispatch(leaveStep('LINK_DEMAT')) : submit}
      />
      <SuccessModal
        modalVisible={isSaved}
        text="Demat Account verified"
        duration={DEMAT_SUCCESS_MS}
        requestClose={() => setIsSaved(false)}
      />
    </View>
  );
}

/*
 * Collects a bank account for the KYC flow, has it checked and shows how the check went. Form
 * values go through `toBankAccount` into `verify` of `usePennyDrop`, whose single `sheet` value
 * decides which modal is visible, so two are never open at once. The IFSC lookup runs beside the
 * form's validation, and outside review Next needs both a valid form and the bank details that the
 * lookup found. An approved KYC outside edit mode shows the same fields locked, and Next then just
 * leaves the step.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { LabeledBorderInput } from '@/components/common/inputs/LabeledBorderInput';
import { AlertText } from '@/components/common/text/AlertText';
import { DashedDivider } from '@/components/kyc/DashedDivider';
import { failedUploads } from '@/components/kyc/failedUploads';
import { SuccessModal } from '@/components/kyc/SuccessModal';
import { StepStatus } from '@/constants/kyc';
import { useForm } from '@/hooks/useForm';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { isBankRefused, isNonResident } from '@/store/userKYC/completeness';
import { leaveStep } from '@/store/userKYC/refresh';
import { selectKYCState } from '@/store/userKYC/userKYC';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { upperAlphanumeric } from '@/utils/masks';
import { RejectionNotice } from '../RejectionNotice';
import { SelectionGroup } from '../SelectionGroup';
import { StepButton } from '../StepButton';
import { type StepProps, SUCCESS_MS, stepStyles } from '../step';
import { BankAccountNumberInput } from './BankAccountNumberInput';
import {
  accountTypeOptions,
  type BankForm,
  cleanName,
  getInitialState,
  hasBankDetailsChanged,
  IFSC_LENGTH,
  mismatchError,
  toBankAccount,
  validateBankForm,
} from './bankForm';
import { BankVerificationModal, FailureModal, NREAccountModal } from './bankSheets';
import { useIfscLookup } from './useIfscLookup';
import { usePennyDrop } from './usePennyDrop';

const LINK_AGAIN =
  'Please link your account again. If it cannot be verified, you can upload a new proof.';

export function BankAccountVerify({ status, remarks }: StepProps) {
  const dispatch = useAppDispatch();
  const { tpdData, kycStatus, kycMode, accountToProve } = useAppSelector(selectKYCState);
  const { sheet, verify, closeSheet, moveOn, uploadManually } = usePennyDrop();

  const handleSubmit = (form: BankForm) => verify(toBankAccount(form));

  // Edit mode may skip the check: if the stored account was not refused, no proof is needed and
  // all four compared fields are the same, the step is left at once. Changing one digit of the
  // account number is enough to run the check again.
  function handleEditSubmit(form: BankForm) {
    // The server stores a refused account too, so an unchanged one isn't always a verified one.
    const wasRefused = status === StepStatus.REJECTED || isBankRefused(tpdData);
    const needsProof = wasRefused || failedUploads.isEarlierReviewed('bank');
    // Compares with the stored record, not with the form's initial values. With nothing stored
    // every field differs, so an account that came from `accountToProve` still gets checked.
    const hasChanged = hasBankDetailsChanged(toBankAccount(form), tpdData);
    if (needsProof || hasChanged) return handleSubmit(form);
    return dispatch(leaveStep('BANK_VERIFICATION'));
  }

  // A stored record fills the form only if it has an account number; next in line is the account
  // kept for a manual proof, and without either the fields start empty.
  const { values, errors, field, setValue, setErrors, isValid, isSubmitting, submit } = useForm({
    // The server may not store an account that it couldn't verify.
    initialValues: getInitialState(tpdData?.accountNumber ? tpdData : (accountToProve ?? null)),
    validate: validateBankForm,
    onSubmit: kycMode === 'EDIT' ? handleEditSubmit : handleSubmit,
  });
  // A prefilled code is not looked up until the user edits the field, so Next stays disabled and a
  // hint asks for the code again. Nothing resets the flag while the step is mounted.
  const [isIfscTyped, setIsIfscTyped] = useState(false);
  const ifsc = useIfscLookup(values.ifscCode, isIfscTyped);

  // `name` is the text to keep and `typed` is what was entered. Typing "R2" keeps "R"; since
  // cleaning "R2" gives something else than "R2", the message appears. A doubled space triggers it
  // too.
  function handleNameChange(name: string, typed: string) {
    setValue('fullName', name);
    if (cleanName(typed) === typed) return;
    setErrors({ fullName: 'Name should contain only letters with single spaces between words' });
  }

  function handleConfirmationChange(digits: string) {
    setValue('confirmAccountNumber', digits);
    // Compares the new `digits`, because `values` still holds the confirmation of the last render.
    // A match yields `false`, which clears the error; "12" against "1234" shows the mismatch at
    // once.
    setErrors({ confirmAccountNumber: mismatchError(values.accountNumber, digits) });
  }

  function handleIfscChange(code: string) {
    setValue('ifscCode', code);
    setIsIfscTyped(true);
  }

  /** Its message is about a character that the field drops once it is left. */
  const clearNameError = () => setErrors({ fullName: false });

  function handleNext() {
    // Needed here as well, since `submit` does not pass through the name field's blur handler.
    clearNameError();
    submit();
  }

  // Kept in a variable because the input replaces `onBlur` but still has to call this field's own
  // handler.
  const nameField = field('fullName');
  const isApproved = kycStatus === 'SUCCESSFUL';
  const isReview = isApproved && kycMode !== 'EDIT';
  // The success sheet counts as busy, so the fields and the button stay locked between the end of
  // the submission and `moveOn`.
  const isBusy = isSubmitting || sheet === 'success';
  // A slow check outlasts its sheet; the form must keep showing the account that is being checked.
  const editable = !isBusy && !isReview;

  // The `field()` spreads must stay ahead of the props set by hand, which replace their handlers
  // and the IFSC error. A new account number empties its confirmation, so an old one cannot match
  // by chance. Retry differs by sheet: after a refusal it only closes the sheet for editing, while
  // after an unchecked account it submits the same values again.
  return (
    <View style={stepStyles.stepContainer}>
      <RejectionNotice remarks={remarks} advice={LINK_AGAIN} />
      <Text defaultStyle={stepStyles.introText}>
        Add the bank account you will use to transfer funds securely for your investments.
      </Text>
      {isNonResident(tpdData) && <NroNote />}
      <DashedDivider style={stepStyles.divider} />
      <LabeledBorderInput
        label="Full Name (as on your PAN Card)"
        placeholder="Enter your full name"
        maxLength={36}
        mask={cleanName}
        autoCapitalize="words"
        autoComplete="off"
        autoCorrect={false}
        editable={editable}
        {...nameField}
        onChangeText={handleNameChange}
        onBlur={() => {
          // Runs first, so that an error set by the field's own blur handler would not be wiped.
          clearNameError();
          nameField.onBlur();
        }}
      />
      <BankAccountNumberInput
        label="Bank account number"
        placeholder="Enter your bank account number"
        editable={editable}
        {...field('accountNumber')}
        onPrimaryAccountChange={() => setValue('confirmAccountNumber', '')}
      />
      {isApproved && (
        <>
          <LabeledBorderInput label="Bank Name" value={tpdData?.bankName || '-'} editable={false} />
          <LabeledBorderInput
            label="Branch Name"
            value={tpdData?.branchName || '-'}
            editable={false}
          />
        </>
      )}
      <BankAccountNumberInput
        isConfirmInput
        label="Confirm bank account number"
        placeholder="Re-enter your bank account number"
        editable={editable}
        {...field('confirmAccountNumber')}
        onChangeText={handleConfirmationChange}
      />
      <View style={styles.ifsc}>
        <LabeledBorderInput
          label="IFSC Code"
          placeholder="Enter IFSC code"
          mask={upperAlphanumeric}
          maxLength={IFSC_LENGTH}
          autoCapitalize="characters"
          autoComplete="off"
          autoCorrect={false}
          editable={editable}
          {...field('ifscCode')}
          onChangeText={handleIfscChange}
          error={isIfscTyped ? ifsc.error : errors.ifscCode}
          success={ifsc.bankDetails !== undefined}
          bankDetails={ifsc.bankDetails}
        />
        {!isIfscTyped && !isReview && values.ifscCode !== '' && (
          <Text defaultStyle={TextStyles.Compact.Medium.XS} color="mid">
            Please re-enter the IFSC code to continue.
          </Text>
        )}
        {ifsc.isLoading && (
          <AlertText role="status" defaultStyle={TextStyles.Compact.Medium.XS} color="dim">
            Validating IFSC code...
          </AlertText>
        )}
      </View>
      <SelectionGroup
        required
        label="Account Type"
        options={accountTypeOptions}
        selectedValue={values.accountType}
        error={errors.accountType}
        onSelect={(option) => editable && setValue('accountType', option)}
      />
      {isReview ? (
        <StepButton label="Next" onPress={() => dispatch(leaveStep('BANK_VERIFICATION'))} />
      ) : (
        <StepButton
          label="Next"
          disabled={!isValid || !ifsc.bankDetails}
          isBusy={isBusy}
          onPress={handleNext}
        />
      )}

      <BankVerificationModal
        modalVisible={sheet === 'verifying'}
        last4digit={values.accountNumber.slice(-4)}
        requestClose={closeSheet}
      />
      <FailureModal
        modalVisible={sheet === 'failure'}
        autoClose={false}
        requestClose={closeSheet}
        onRetry={closeSheet}
        onManualUploadPress={() => uploadManually(toBankAccount(values))}
      />
      <FailureModal
        isUnchecked
        modalVisible={sheet === 'unchecked'}
        autoClose={false}
        requestClose={closeSheet}
        onRetry={submit}
        onManualUploadPress={() => uploadManually(toBankAccount(values))}
      />
      <NREAccountModal
        modalVisible={sheet === 'nre'}
        autoClose={false}
        requestClose={closeSheet}
        onEdit={closeSheet}
      />
      <SuccessModal
        modalVisible={sheet === 'success'}
        text="Bank Account verified"
        duration={SUCCESS_MS}
        requestClose={moveOn}
      />
    </View>
  );
}

/**
 * Warns non-residents before they type; an NRE account can still be entered, and the check then
 * ends in the `nre` sheet.
 */
const NroNote = () => (
  <View style={styles.note}>
    <Icon name="alert" size={16} color={Color.Icon.validation.warning.LIGHT} />
    <Text defaultStyle={TextStyles.Paragraph.Medium.XS} style={styles.noteText}>
      Please add NRO account only, addition of NRE accounts are not permitted.
    </Text>
  </View>
);

const styles = StyleSheet.create({
  ifsc: { gap: Space.S5 },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S5,
    padding: Space.S6,
    borderRadius: Radius.L,
    backgroundColor: Color.Fill.validation['warning-dim'].LIGHT,
  },
  noteText: { flex: 1 },
});

/*
 * Lets the user enter or correct a postal address as one KYC step, then moves on to the address
 * documents. The form starts from the stored address, and the helpers in addressForm mask,
 * validate and compare it. An unchanged address moves on at once, while a changed one is saved
 * first, confirmed by a sheet and followed by a delayed move. The KYC mode decides which move is
 * made and whether the fields accept input.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LabeledBorderInput } from '@/components/common/inputs/LabeledBorderInput';
import { DashedDivider } from '@/components/kyc/DashedDivider';
import { SuccessModal } from '@/components/kyc/SuccessModal';
import { useForm } from '@/hooks/useForm';
import { AnalyticsService } from '@/services/AnalyticsService';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { moveLater } from '@/store/userKYC/refresh';
import { editStep, selectKYCState, setCurrentStep } from '@/store/userKYC/userKYC';
import { Space } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { digitsOnly } from '@/utils/masks';
import { DropdownProvider } from '../../dropdowns/DropdownContext';
import { LabeledDropdown } from '../../dropdowns/LabeledDropdown';
import { StepButton } from '../StepButton';
import { saveDetails } from '../saveDetails';
import { SUCCESS_MS, stepStyles } from '../step';
import {
  type AddressForm,
  addressMask,
  districtMask,
  getInitialState,
  hasAddressChanged,
  isAddressReady,
  liveMessages,
  localityMask,
  toAddressDetails,
  validateAddressForm,
} from './addressForm';
import { stateOptions } from './states';

/**
 * This is longer than the sheet stays open, so in edit mode the form is visible again for a moment
 * before the move.
 */
const EDIT_MOVE_DELAY_MS = 2500;

export function AddressDetails() {
  const dispatch = useAppDispatch();
  const { tpdData, kycStatus, kycMode } = useAppSelector(selectKYCState);
  // The phase runs one way, from typing to successSheet to leaving, and input is accepted only
  // while typing. A failed save leaves it at typing, so the user can correct the address or press
  // Next again.
  const [phase, setPhase] = useState<'typing' | 'successSheet' | 'leaving'>('typing');
  const stored = tpdData?.addressDetails;
  const isPreview = kycMode === 'PREVIEW';
  // A rejected KYC is corrected in the normal flow, which knows the steps that are left.
  const isEdit = kycMode === 'EDIT' && kycStatus !== 'REJECTED';
  // The action is built here once because two paths use it: dispatched at once for an unchanged
  // address, or handed to moveLater after a save.
  const move = isEdit
    ? editStep({ step: 'ADDRESS_DOCUMENTS' })
    : setCurrentStep('ADDRESS_DOCUMENTS');

  async function submitAddressDetails(form: AddressForm) {
    if (!hasAddressChanged(form, stored)) return dispatch(move);
    const failure = 'Something went wrong, unable to verify details.';
    // On failure this returns before the phase changes, which keeps the typed values and makes the
    // form editable again.
    if (!(await saveDetails({ addressDetails: toAddressDetails(form) }, failure))) return;
    // The phase has to change before this function ends. The move below isn't awaited, so
    // isSubmitting no longer locks the form while the move is pending.
    setPhase('successSheet');
    dispatch(moveLater('ADDRESS_DETAILS', isEdit ? EDIT_MOVE_DELAY_MS : SUCCESS_MS, move));
    AnalyticsService.logEvent({ eventName: 'App_KYC_Address_Verfied' });
  }

  const { values, errors, field, setValue, isSubmitting, submit } = useForm({
    initialValues: getInitialState(stored),
    validate: validateAddressForm,
    onSubmit: submitAddressDetails,
  });

  /** An address that was left as it is isn't validated again. */
  function submitEditedAddressDetails() {
    // The check comes before submit because validation could stop an untouched address. A stored
    // locality of 60 characters, for example, leaves Next enabled but fails validation, and in
    // edit mode it can still be passed by.
    if (hasAddressChanged(values, stored)) submit();
    else dispatch(move);
  }

  const editable = !isPreview && !isSubmitting && phase === 'typing';
  // A form locked by a save or by the sheet is not editable, but it isn't marked disabled. Only a
  // preview is, and not once the KYC is successful.
  const disabled = isPreview && kycStatus !== 'SUCCESSFUL';
  const live = liveMessages(values);
  // Covers the four fields that have live messages; state and country are wired separately below.
  // An error from validation takes precedence over the live message, and a preview shows no live
  // message, as its user couldn't act on it.
  const textField = (name: keyof typeof live) => ({
    editable,
    disabled,
    value: values[name],
    error: errors[name] || (!isPreview && live[name]) || '',
    onChangeText: field(name).onChangeText,
  });

  return (
    <View style={stepStyles.stepContainer}>
      <DashedDivider style={stepStyles.divider} />
      <View style={styles.heading}>
        <Text role="heading" defaultStyle={stepStyles.headingText}>
          {'Enter your address '}
        </Text>
        <Text defaultStyle={stepStyles.introText}>
          You will be required to upload proofs in the next step.
        </Text>
      </View>
      <LabeledBorderInput
        {...textField('permanentAddress')}
        label="Address line 1"
        placeholder="Enter your address line 1"
        maxLength={300}
        mask={addressMask}
      />
      <LabeledBorderInput
        {...textField('locality')}
        label="Address line 2"
        placeholder="Enter your address line 2"
        isRequired={false}
        maxLength={50}
        mask={localityMask}
      />
      <LabeledBorderInput
        {...textField('pincode')}
        label="Pin Code"
        placeholder="Enter pin code"
        keyboardType="number-pad"
        autoComplete="off"
        autoCorrect={false}
        maxLength={6}
        mask={digitsOnly}
      />
      <LabeledBorderInput
        {...textField('city')}
        label="District"
        placeholder="Enter district"
        maxLength={50}
        mask={districtMask}
      />
      <DropdownProvider>
        <LabeledDropdown
          label="State"
          placeholder="Select state"
          data={stateOptions}
          value={{ label: values.state, value: values.state }}
          error={errors.state}
          editable={editable}
          disabled={disabled}
          onSelect={({ value }) => setValue('state', value)}
        />
      </DropdownProvider>
      <LabeledBorderInput
        label="Country"
        placeholder="Select country"
        value={values.country}
        editable={false}
        disabled={disabled}
      />
      <StepButton
        label="Next"
        disabled={!editable || !isAddressReady(values)}
        isBusy={isSubmitting}
        onPress={isEdit ? submitEditedAddressDetails : submit}
      />
      <SuccessModal
        modalVisible={phase === 'successSheet'}
        text="Address details updated"
        duration={SUCCESS_MS}
        requestClose={() => setPhase('leaving')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ heading: { gap: Space.S4 } });

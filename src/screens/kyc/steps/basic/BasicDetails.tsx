/*
 * Asks the three basic questions, saves the answers and moves the KYC flow on. useForm holds the
 * answers and calls one of two submit handlers, chosen by kycMode. Both save through saveDetails,
 * then open the success sheet and dispatch moveLater. When saveDetails gives a false result, the
 * handler stops there, and the answers stay in place for another try.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { SuccessModal } from '@/components/kyc/SuccessModal';
import { useForm } from '@/hooks/useForm';
import { showToast } from '@/platform/toast';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { leaveStep, moveLater } from '@/store/userKYC/refresh';
import { selectKYCState, setCurrentStep } from '@/store/userKYC/userKYC';
import { genderOptions, incomeOptions, residentOptions } from '../../options';
import { SelectionGroup } from '../SelectionGroup';
import { StepButton } from '../StepButton';
import { saveDetails } from '../saveDetails';
import { SUCCESS_MS, stepStyles } from '../step';
import {
  type BasicForm,
  getInitialState,
  hasBasicDetailsChanged,
  needsCml,
  toThirdPartyData,
  validateBasicDetails,
} from './basicForm';

/**
 * The names are the keys of BasicForm. `as const` keeps them literal, so that values[name] and
 * setValue(name, option) type-check.
 */
const QUESTIONS = [
  { name: 'gender', label: 'Gender', options: genderOptions },
  { name: 'income', label: 'Annual Income', options: incomeOptions },
  { name: 'residence', label: 'Residential Status', options: residentOptions },
] as const;

export function BasicDetails() {
  const dispatch = useAppDispatch();
  const { tpdData, kycStatus, kycMode, userDocs } = useAppSelector(selectKYCState);
  const [isSaved, setIsSaved] = useState(false);

  async function submitBasicDetails(form: BasicForm) {
    // An approved KYC just leaves the step, and nothing is sent.
    if (kycStatus === 'SUCCESSFUL') return dispatch(leaveStep('BASIC_DETAILS'));
    const failure = 'Something went wrong, unable to verify details.';
    if (!(await saveDetails(toThirdPartyData(form), failure))) return;
    setIsSaved(true);
    // The sheet below gets the same duration, so the move comes as the sheet ends.
    dispatch(moveLater('BASIC_DETAILS', SUCCESS_MS));
  }

  async function submitEditedBasicDetails(form: BasicForm) {
    if (!hasBasicDetailsChanged(form, tpdData)) return dispatch(leaveStep('BASIC_DETAILS'));
    // A resident who switches to NRI without a stored CML is sent to LINK_DEMAT. In other cases
    // undefined leaves the target to moveLater.
    const move = needsCml(form, tpdData, userDocs) ? setCurrentStep('LINK_DEMAT') : undefined;
    const failure = 'Failed to update user details. Please try again.';
    if (!(await saveDetails(toThirdPartyData(form), failure))) return;
    setIsSaved(true);
    dispatch(moveLater('BASIC_DETAILS', SUCCESS_MS, move));
  }

  const { values, errors, setValue, isValid, isSubmitting, submit } = useForm({
    initialValues: getInitialState(tpdData),
    validate: validateBasicDetails,
    onSubmit: kycMode === 'EDIT' ? submitEditedBasicDetails : submitBasicDetails,
    onError: () => showToast('error', 'An unexpected error occurred. Please try again.'),
  });
  // isSubmitting covers the request and isSaved the time the sheet is open. Without the second, an
  // answer could still change on screen after the save and never be sent.
  const isLocked = isSubmitting || isSaved;

  return (
    <View style={stepStyles.stepContainer}>
      {QUESTIONS.map(({ name, label, options }) => (
        <SelectionGroup
          key={name}
          required
          label={label}
          options={options}
          selectedValue={values[name]}
          error={errors[name]}
          onSelect={(option) => isLocked || setValue(name, option)}
        />
      ))}
      <StepButton
        label="Next"
        disabled={!isValid || isSaved}
        isBusy={isSubmitting}
        onPress={submit}
      />
      <SuccessModal
        modalVisible={isSaved}
        text="Basic details updated"
        duration={SUCCESS_MS}
        requestClose={() => setIsSaved(false)}
      />
    </View>
  );
}

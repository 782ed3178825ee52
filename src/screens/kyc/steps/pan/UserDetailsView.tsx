/*
 * Collects the name, PAN and date of birth, has them checked against the PAN records, saves them
 * and moves the KYC on. `useForm` holds the values and calls `verify` once they pass validation;
 * from there the path is check, comparison with the form, save, success message and delayed move.
 * A refusal goes back into the fields, or to a toast if the user has left. A KYC that is only
 * shown skips all that, and its button just leaves the step.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { LabeledBorderInput } from '@/components/common/inputs/LabeledBorderInput';
import { LabeledDateInput } from '@/components/common/inputs/LabeledDateInput';
import { dim } from '@/components/common/inputs/labeledBox';
import { Svg } from '@/components/common/Svg';
import { SuccessModal } from '@/components/kyc/SuccessModal';
import { findMyPanURL } from '@/constants/helpLinks';
import { type FormSetters, useForm } from '@/hooks/useForm';
import { useIsMounted } from '@/hooks/useIsMounted';
import { showResultToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { leaveStep, moveLater } from '@/store/userKYC/refresh';
import { trackStep } from '@/store/userKYC/runningSaves';
import { selectKYCState } from '@/store/userKYC/userKYC';
import { HelpLink } from '../HelpLink';
import { StepButton } from '../StepButton';
import { saveDetails } from '../saveDetails';
import { SUCCESS_MS, stepStyles } from '../step';
import { checkPan } from './checkPan';
import { LabeledPANInput, type PanValidity } from './LabeledPANInput';
import { PVMCalendar } from './PVMCalendar';
import {
  describePanRefusal,
  fieldState,
  getInitialState,
  isFormComplete,
  isSameForm,
  PAN_FAILURE,
  type PanForm,
  routePanError,
  singleSpaces,
  toPanHolder,
  validateUserDetails,
} from './panForm';

const UNCHECKED: PanValidity = { status: false, name: '' };

export function UserDetailsView() {
  const dispatch = useAppDispatch();
  const kyc = useAppSelector(selectKYCState);
  // One state for both sheets, so they can't be open together.
  const [sheet, setSheet] = useState<'calendar' | 'success'>();
  const [isPanValid, setIsPanValid] = useState(UNCHECKED);
  const initialValues = getInitialState(kyc.tpdData);
  // `verify` sees the values of the render it was submitted from. The ref lets it read what the
  // form holds when the answer arrives.
  const shownValues = useRef(initialValues);
  const isMounted = useIsMounted();

  function handlePanError(message: unknown, form: FormSetters<PanForm>) {
    if (!isMounted.current) return void showResultToast('error', describePanRefusal(message));
    const { name, errors } = routePanError(message);
    if (name) form.setValue('name', name);
    form.setErrors(errors);
  }

  async function verify(sent: PanForm, form: FormSetters<PanForm>) {
    Keyboard.dismiss();
    // An earlier success would hide the PAN error of this check and keep the tick.
    setIsPanValid(UNCHECKED);
    form.setErrors({ name: false }); // the message of a name that has been corrected
    const check = await trackStep(checkPan(sent), (answer) => answer?.success === true);
    // Nothing came back, and `checkPan` has already shown any toast that was due.
    if (!check) return;
    if (!isSameForm(sent, shownValues.current)) return; // the user has typed on
    if (!check.success) return handlePanError(check.message, form);

    setIsPanValid({ status: true, name: check.data?.full_name ?? '' });
    if (!check.data) return;
    // The PAN on record is saved if there is one, otherwise the one sent. Name and date are as
    // sent, with 09/05/1990 becoming 09-05-1990.
    const holder = toPanHolder({ ...sent, pan: check.data.pan || sent.pan });
    // If saving fails, the step stays and so does the tick, and Verify can be pressed again.
    if (!(await saveDetails({ ...holder, productName: 'zefBonds' }, PAN_FAILURE))) return;
    setSheet('success');
    // The delay equals the duration of the success message, so the step changes as the message
    // ends.
    dispatch(moveLater('PAN_VERIFICATION', SUCCESS_MS));
    AnalyticsService.logEvent({ eventName: 'App_KYC_Pan_Success' });
  }

  const { values, errors, setValue, setErrors, isSubmitting, submit } = useForm({
    initialValues,
    validate: validateUserDetails,
    onSubmit: verify,
  });
  useEffect(() => {
    shownValues.current = values;
  }, [values]);

  function changePan(pan: string) {
    // A change event that brings the same PAN keeps the result of the check.
    if (pan !== values.pan) setIsPanValid(UNCHECKED);
    setValue('pan', pan);
  }

  function openCalendar() {
    Keyboard.dismiss();
    // Clears the refusal of a date, which keeps Verify disabled as long as it stands.
    setErrors({ dob: false });
    setSheet('calendar');
  }

  function closeCalendar() {
    setErrors({ dob: false });
    // Closes the calendar only, so a late call can't take down the success message.
    setSheet((open) => (open === 'calendar' ? undefined : open));
  }

  const { editable, greyed, isSavedPan } = fieldState(kyc, values.pan);
  // The name may be right: the app has corrected it, or the PAN is somebody else's.
  const reasons = { ...errors, name: '' };
  // During the check the user may type on, and `verify` then drops the answer. Once the answer is
  // accepted, the fields lock without turning grey, because the details are being saved.
  const isSaving = isSubmitting && isPanValid.status;
  const access = { editable: editable && !isSaving, disabled: greyed };
  // A finished KYC is only paged through.
  const isOnlyShown = kyc.kycMode === 'EDIT' || kyc.kycStatus === 'SUCCESSFUL';

  return (
    <View style={stepStyles.stepContainer}>
      <LabeledBorderInput
        {...access}
        label="Full name (as on your PAN card)"
        placeholder="Enter your full name"
        maxLength={150}
        mask={singleSpaces}
        autoCapitalize="words"
        autoCorrect={false}
        autoComplete="off"
        value={values.name}
        error={errors.name}
        onChangeText={(name) => setValue('name', name)}
      />
      <LabeledPANInput
        {...access}
        label="PAN number"
        autoCorrect={false}
        autoComplete="off"
        value={values.pan}
        error={errors.pan}
        isVerified={isSavedPan || isPanValid.status}
        isPanValid={isPanValid}
        onChangeText={changePan}
      />
      <LabeledDateInput
        {...access}
        label="Date of Birth"
        value={values.dob}
        hasValue={values.dob !== ''}
        error={errors.dob}
        rightIcon={<Svg icon="calendar" size={20} stroke={dim} />}
        onPress={openCalendar}
      />
      <HelpLink text="How to find my details as per PAN records?" url={findMyPanURL} />
      <StepButton
        label="Verify"
        disabled={sheet === 'success' || !(isOnlyShown || isFormComplete(values, reasons))}
        isBusy={isSubmitting}
        onPress={isOnlyShown ? () => dispatch(leaveStep('PAN_VERIFICATION')) : submit}
      />
      <PVMCalendar
        show={sheet === 'calendar'}
        onClose={closeCalendar}
        onDateConfirm={(dob) => setValue('dob', dob)}
      />
      <SuccessModal
        modalVisible={sheet === 'success'}
        text="PAN verified"
        duration={SUCCESS_MS}
        requestClose={() => setSheet(undefined)}
      />
    </View>
  );
}

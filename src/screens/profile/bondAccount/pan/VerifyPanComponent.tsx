/*
 * Collects the PAN, birth date, income and gender, and saves them along with the name found for
 * the PAN. The values live in useDetailsForm, which fills them from the stored details and merges
 * what a save returns. A complete PAN is looked up on the server, and the result feeds the notes
 * under the input, the check of the form and the saved name. The button stays disabled until that
 * check passes.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { UserService } from '@/api/UserService';
import { DateModal } from '@/components/common/dates/DateModal';
import { PickerBox } from '@/components/common/dropDown/PickerBox';
import { GENDERS, INCOMES } from '@/constants/kycOptions';
import { platformName } from '@/platform/platformName';
import { parseDate } from '@/utils/dates';
import { upperAlphanumeric } from '@/utils/masks';
import { FormButton } from '../forms/FormButton';
import { FormField } from '../forms/FormField';
import { FormInput } from '../forms/FormInput';
import { FormSelect } from '../forms/FormSelect';
import { Note } from '../forms/Note';
import { saveDetails } from '../forms/saveDetails';
import { type DetailsProps, useDetailsForm } from '../forms/useDetailsForm';
import { useLookup } from '../forms/useLookup';
import { isBirthDate, isFormValid, PAN_LENGTH, readPanForm } from './panForm';

/**
 * No `refusal` text is given, so saveDetails also uses `failure` when the server refuses without a
 * message.
 */
const MESSAGES = {
  success: 'PAN has been validated successfully',
  failure: 'Something went wrong, unable to update user details.',
};

export function VerifyPanComponent(props: DetailsProps) {
  const [isPickingDate, setIsPickingDate] = useState(false);
  const closeCalendar = () => setIsPickingDate(false);

  const { values, change, field, save, isSaving } = useDetailsForm(props, readPanForm);
  // The lookup waits for the full length: a shorter PAN is passed as an empty text, for which
  // useLookup sends nothing. This avoids a request, and an error toast, for each character typed.
  const check = useLookup(
    UserService.validatePAN,
    values.pan.length === PAN_LENGTH ? values.pan : '',
    'Something went wrong, unable to validate the PAN.',
  );
  // The form keeps the date as text and parses it for the calendar and the box: "1990-05-09" is
  // displayed as "May-09-1990".
  const dob = parseDate(values.dob, 'YYYY-MM-DD');
  // `check` is undefined while there is no result, so the first condition holds then and
  // isFormValid decides, given no lookup data.
  const canSave = !check?.error && isFormValid(values, check?.data);

  const submit = () => {
    // Taken from the lookup and not from the form, as the user can't edit it. It is empty if the
    // lookup has returned no name.
    const name = check?.data?.full_name ?? '';
    // `form` holds the values as useDetailsForm recorded them for this save, which lets it tell
    // later edits from what was sent.
    save((form) => saveDetails({ ...form, name }, MESSAGES));
  };

  return (
    <>
      <FormInput
        label="PAN"
        placeholder="Enter your PAN"
        keyboardType={platformName === 'android' ? 'visible-password' : 'default'}
        autoCapitalize="characters"
        mask={upperAlphanumeric}
        {...field('pan')}
      >
        <Note color="green" text={check?.data?.full_name} />
        <Note color="red" text={check?.error} />
      </FormInput>
      <FormField label="DOB">
        <PickerBox
          label="DOB"
          value={dob?.format('MMM-DD-YYYY')}
          onPress={() => setIsPickingDate(true)}
        />
        {dob && !isBirthDate(values.dob) && (
          <Note color="red" text="Please select your date of birth" />
        )}
        <DateModal
          isOpen={isPickingDate}
          title="Select DOB"
          value={dob}
          max={dayjs()}
          onConfirm={(date) => {
            // Must be the format that `dob` is parsed with above, since this text is both the
            // form's value and what is sent.
            change({ dob: date.format('YYYY-MM-DD') });
            closeCalendar();
          }}
          onCancel={closeCalendar}
        />
      </FormField>
      <FormSelect label="Income" options={INCOMES} {...field('income')} />
      <FormSelect label="Gender" options={GENDERS} {...field('gender')} />
      <FormButton label="Next" disabled={!canSave} isBusy={isSaving} onPress={submit} />
    </>
  );
}

/*
 * Collects an address by hand, together with the documents that prove it. `useDetailsForm`
 * supplies the typed values and the saving, `useUserDocuments` the documents uploaded so far, and
 * the button needs both to pass `isFormValid`. An upload calls `reload`, so a fresh list of
 * documents can enable the button without any typing.
 */
import { digitsOnly } from '@/utils/masks';
import { DOCUMENT_TITLES, uploadVerb } from '../documents/documentTypes';
import { UploadDocComponent } from '../documents/UploadDocComponent';
import { useUserDocuments } from '../documents/useUserDocuments';
import { FormButton } from '../forms/FormButton';
import { FormField } from '../forms/FormField';
import { FormInput } from '../forms/FormInput';
import { FormSelect } from '../forms/FormSelect';
import { saveDetails } from '../forms/saveDetails';
import { type DetailsProps, useDetailsForm } from '../forms/useDetailsForm';
import {
  type AddressForm,
  countryOptions,
  isFormValid,
  isIndia,
  readAddressForm,
  stateOptions,
} from './addressForm';

/**
 * `isRequired` is only handed to the field here. What really holds back the button is
 * `REQUIRED_DOCUMENTS` in `addressForm`, so a change to one has to be made in the other too.
 */
const SLOTS = [
  { type: 'pan', description: 'your PAN', isRequired: true },
  { type: 'address', description: 'front side of your address proof', isRequired: true },
  { type: 'address_1', description: 'back side of your address proof', isRequired: false },
] as const;

const MESSAGES = {
  success: 'Address details saved successfully!',
  failure: 'Something went wrong, unable to save your address details.',
};

const saveAddress = (addressDetails: AddressForm) =>
  saveDetails({ addressDetails, addressDocType: 'address' }, MESSAGES);

/** The address as typed by the user, and its proofs. */
export function KycForm(props: DetailsProps) {
  const { thirdpartyData } = props;
  const { values, change, field, save, isSaving } = useDetailsForm(props, readAddressForm);
  const { documents, reload } = useUserDocuments(thirdpartyData?.pan);

  // India gets a list of states, another country a free text field. Choosing a different country
  // clears the state in the same `change`, since the old state wouldn't belong to it: from India
  // and Kerala to Nepal, the state becomes empty and the button stays disabled until one is
  // entered. Choosing the same country again leaves the state alone.
  return (
    <>
      <FormInput label="Enter Address" {...field('address')} />
      <FormInput label="Enter Locality or Post Office" {...field('localityOrPostOffice')} />
      <FormInput label="Enter City" {...field('districtOrCity')} />
      {isIndia(values.country) ? (
        <FormSelect label="Enter State" options={stateOptions(values.state)} {...field('state')} />
      ) : (
        <FormInput label="Enter State" {...field('state')} />
      )}
      <FormSelect
        label="Enter Country"
        options={countryOptions(values.country)}
        value={values.country}
        onChange={(country) => country !== values.country && change({ country, state: '' })}
      />
      <FormInput
        label="Enter Pin Code"
        keyboardType="number-pad"
        mask={digitsOnly}
        maxLength={6}
        {...field('pincode')}
      />
      {SLOTS.map(({ type, description, isRequired }) => {
        // One verb serves both the label and the title of the picker, so the two agree after the
        // documents are reloaded.
        const verb = uploadVerb(documents, type);
        return (
          <FormField key={type} label={`${verb} ${description}`} isRequired={isRequired}>
            <UploadDocComponent
              type={type}
              pickerTitle={`${verb} ${DOCUMENT_TITLES[type]}`}
              owner={thirdpartyData}
              documents={documents}
              onUploaded={reload}
            />
          </FormField>
        );
      })}
      <FormButton
        label="Next"
        disabled={!isFormValid(values, documents)}
        isBusy={isSaving}
        onPress={() => save(saveAddress)}
      />
    </>
  );
}

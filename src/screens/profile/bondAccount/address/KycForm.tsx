import { DropDown } from '@/components/common/dropDown/DropDown';

import { digitsOnly } from '@/utils/masks';
import { UploadDocComponent } from '../documents/UploadDocComponent';
import { useUserDocuments } from '../documents/useUserDocuments';
import { FormButton } from '../forms/FormButton';
import { FormField } from '../forms/FormField';
import { FormInput } from '../forms/FormInput';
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

const SLOTS = [
  { type: 'pan', title: 'PAN', description: 'your PAN' },
  { type: 'address', title: 'Address Front', description: 'front side of your address proof' },
  {
    type: 'address_1',
    title: 'Address Back',
    description: 'back side of your address proof',
    isOptional: true,
  },
];

const MESSAGES = {
  success: 'Address details saved successfully!',
  failure: 'Something went wrong, unable to save your address details.',
};

const saveAddress = (addressDetails: AddressForm) =>
  saveDetails({ addressDetails, addressDocType: 'address' }, MESSAGES);

/** The address as typed by the user, and its proofs. */
export function KycForm(props: DetailsProps) {
  const { thirdpartyData } = props;
  const { values, change, save, isSaving } = useDetailsForm(props, readAddressForm);
  const { documents, reload } = useUserDocuments(thirdpartyData?.pan);

  const textField = (name: keyof AddressForm, label: string) => (
    <FormField label={label}>
      <FormInput
        aria-label={label}
        placeholder={label}
        value={values[name]}
        onChangeText={(text) => change({ [name]: text })}
      />
    </FormField>
  );

  return (
    <>
      {textField('address', 'Enter Address')}
      {textField('localityOrPostOffice', 'Enter Locality or Post Office')}
      {textField('districtOrCity', 'Enter City')}
      {isIndia(values.country) ? (
        <FormField label="Enter State">
          <DropDown
            label="Enter State"
            options={stateOptions(values.state)}
            value={values.state}
            onSelect={(state) => change({ state })}
          />
        </FormField>
      ) : (
        textField('state', 'Enter State')
      )}
      <FormField label="Enter Country">
        <DropDown
          label="Enter Country"
          options={countryOptions(values.country)}
          value={values.country}
          onSelect={(country) => country !== values.country && change({ country, state: '' })}
        />
      </FormField>
      <FormField label="Enter Pin Code">
        <FormInput
          aria-label="Enter Pin Code"
          placeholder="Enter Pin Code"
          keyboardType="number-pad"
          mask={digitsOnly}
          maxLength={6}
          value={values.pincode}
          onChangeText={(pincode) => change({ pincode })}
        />
      </FormField>
      {SLOTS.map(({ type, title, description, isOptional }) => {
        const verb = documents.some((document) => document.type === type && document.data)
          ? 'Reupload'
          : 'Upload';
        return (
          <FormField key={type} label={`${verb} ${description}`} isRequired={!isOptional}>
            <UploadDocComponent
              type={type}
              title={title}
              pickerTitle={`${verb} ${title}`}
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

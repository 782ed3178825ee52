import { DropDown } from '@/components/common/dropDown/DropDown';
import { BANK_ACCOUNT_TYPES } from '@/constants/kycOptions';
import { digitsOnly } from '@/utils/masks';
import { FormButton } from '../forms/FormButton';
import { FormField } from '../forms/FormField';
import { FormInput } from '../forms/FormInput';
import { Note } from '../forms/Note';
import { type BankForm, hasMismatch, IFSC_LENGTH, isFormValid } from './bankForm';

interface Props {
  values: BankForm;
  change(changes: Partial<BankForm>): void;
  isBusy: boolean;
  onSubmit(): void;
}

export const AddBankForm = ({ values, change, isBusy, onSubmit }: Props) => (
  <>
    <FormField label="Enter Your Name">
      <FormInput
        aria-label="Enter Your Name"
        placeholder="Enter Your Name"
        autoCapitalize="words"
        value={values.name}
        onChangeText={(name) => change({ name })}
      />
    </FormField>
    <FormField label="Enter Bank Account Number">
      <FormInput
        isSecret
        aria-label="Enter Bank Account Number"
        placeholder="Enter Your Bank Account Number"
        keyboardType="number-pad"
        mask={digitsOnly}
        value={values.accountNumber}
        onChangeText={(accountNumber) => change({ accountNumber })}
      />
    </FormField>
    <FormField label="Confirm Bank Account Number">
      <FormInput
        aria-label="Confirm Bank Account Number"
        placeholder="Confirm Your Bank Account Number"
        keyboardType="number-pad"
        mask={digitsOnly}
        value={values.confirmation}
        onChangeText={(confirmation) => change({ confirmation })}
      />
      {hasMismatch(values) && <Note color="red" text="Account number didn't match" />}
    </FormField>
    <FormField label="Enter IFSC Code">
      <FormInput
        aria-label="Enter IFSC Code"
        placeholder="Enter IFSC Code"
        autoCapitalize="characters"
        maxLength={IFSC_LENGTH}
        value={values.ifsc}
        onChangeText={(ifsc) => change({ ifsc })}
      />
    </FormField>
    <FormField label="Account Type">
      <DropDown
        label="Account Type"
        options={BANK_ACCOUNT_TYPES}
        value={values.accountType}
        onSelect={(accountType) => change({ accountType })}
      />
    </FormField>
    <FormButton label="Verify" disabled={!isFormValid(values)} isBusy={isBusy} onPress={onSubmit} />
  </>
);

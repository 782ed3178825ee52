/*
 * Lays out the bank account form without any state of its own. Values come in through `values`,
 * edits go out through `field`, and the checks come from `bankForm`: they disable the button and
 * place the mismatch note under the confirmation.
 */
import { BANK_ACCOUNT_TYPES } from '@/constants/bankAccountTypes';
import { digitsOnly, upperAlphanumeric } from '@/utils/masks';
import { FormButton } from '../forms/FormButton';
import { FormInput } from '../forms/FormInput';
import { FormSelect } from '../forms/FormSelect';
import { Note } from '../forms/Note';
import { type BankForm, hasMismatch, IFSC_LENGTH, isFormValid } from './bankForm';

interface Props {
  values: BankForm;
  /**
   * Returns what joins an input to one value of the form, ready to be spread onto it.
   */
  field(name: keyof BankForm): { value: string; onChange(value: string): void };
  isBusy: boolean;
  onSubmit(): void;
}

/**
 * The account number is entered twice, and both inputs use the same `digitsOnly` mask, so the two
 * strings can be compared as they are.
 */
export const AddBankForm = ({ values, field, isBusy, onSubmit }: Props) => (
  <>
    <FormInput label="Enter Your Name" autoCapitalize="words" {...field('name')} />
    <FormInput
      label="Enter Bank Account Number"
      isSecret
      placeholder="Enter Your Bank Account Number"
      keyboardType="number-pad"
      mask={digitsOnly}
      {...field('accountNumber')}
    />
    <FormInput
      label="Confirm Bank Account Number"
      placeholder="Confirm Your Bank Account Number"
      keyboardType="number-pad"
      mask={digitsOnly}
      {...field('confirmation')}
    >
      {hasMismatch(values) && <Note color="red" text="Account number didn't match" />}
    </FormInput>
    <FormInput
      label="Enter IFSC Code"
      autoCapitalize="characters"
      mask={upperAlphanumeric}
      maxLength={IFSC_LENGTH}
      {...field('ifsc')}
    />
    <FormSelect label="Account Type" options={BANK_ACCOUNT_TYPES} {...field('accountType')} />
    <FormButton label="Verify" disabled={!isFormValid(values)} isBusy={isBusy} onPress={onSubmit} />
  </>
);

import { SimpleInputBase } from '@/components/common/inputs/SimpleInputBase';
import { platformName } from '@/platform/platformName';
import { emailAddress } from '@/utils/masks';

interface Props {
  label?: string;
  placeholder: string;
  value: string;
  onChange(email: string): void;
  error?: string;
}

/** For the address of a friend. */
export const EmailField = ({ label, placeholder, value, onChange, error }: Props) => (
  <SimpleInputBase
    label={label}
    isMandatory
    placeholder={placeholder}
    value={value}
    mask={emailAddress}
    setValue={onChange}
    error={error}
    autoCorrect={false}
    autoCapitalize="none"
    // Android's e-mail keyboard still makes suggestions.
    keyboardType={platformName === 'ios' ? 'email-address' : 'visible-password'}
  />
);

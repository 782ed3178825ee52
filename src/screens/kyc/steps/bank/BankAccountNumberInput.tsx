import { memo } from 'react';
import { clearClipboard } from '@/platform/clipboard';
import { digitsOnly } from '@/utils/masks';
import { SecretInput, type SecretInputProps } from '../SecretInput';
import { useValueChange } from '../useValueChange';

interface Props extends SecretInputProps {
  isConfirmInput?: boolean;
  /** Called when the value changes, typed or not. Never for the confirmation. */
  onPrimaryAccountChange?(value: string): void;
}

/** It keeps the clipboard empty, so that a wrong number can't be confirmed by pasting it. */
export const BankAccountNumberInput = memo(function BankAccountNumberInput({
  isConfirmInput = false,
  onPrimaryAccountChange,
  value = '',
  onChangeText,
  ...input
}: Props) {
  useValueChange(value, isConfirmInput ? undefined : onPrimaryAccountChange);

  return (
    <SecretInput
      secureTextEntry
      keyboardType="numeric"
      mask={digitsOnly}
      maxLength={16}
      value={value}
      onChangeText={(digits, typed) => {
        onChangeText?.(digits, typed);
        clearClipboard();
      }}
      onSelectionChange={clearClipboard}
      {...input}
    />
  );
});

import { useRef, useState } from 'react';
import type { KYCStatus } from '@/constants/kyc';
import { SecretInput, type SecretInputProps } from '../SecretInput';
import { useValueChange } from '../useValueChange';
import { DEMAT_LENGTH, validateDematInput } from './dematNumber';

interface Props extends SecretInputProps {
  isConfirmInput?: boolean;
  /** An approved KYC's number isn't dimmed. */
  kycStatus?: KYCStatus;
  /** Called when the value changes, typed or not. Never for the confirmation. */
  onPrimaryDematChange?(value: string): void;
}

/** Its text can't be selected, so that a mistyped number isn't copied into the confirmation. */
export function LabeledDematInput({
  isConfirmInput = false,
  kycStatus,
  onPrimaryDematChange,
  value = '',
  disabled = false,
  onChangeText,
  onFocus,
  ...input
}: Props) {
  useValueChange(value, isConfirmInput ? undefined : onPrimaryDematChange);

  // Controlled only to undo a selection: otherwise the caret would lag behind fast typing.
  const [selection, setSelection] = useState<{ start: number; end: number }>();
  const caret = useRef(value.length);
  function rememberCaret(position: number) {
    caret.current = position;
    setSelection(undefined);
  }

  const takesLetters = value.length < 2;
  return (
    <SecretInput
      placeholder="Enter your demat account number"
      keyboardType={takesLetters ? 'default' : 'numeric'}
      returnKeyType="done" // iOS swaps an open keyboard only when its toolbar changes
      autoCapitalize={takesLetters ? 'characters' : 'none'}
      mask={validateDematInput}
      maxLength={DEMAT_LENGTH}
      value={value}
      disabled={disabled}
      isDimmed={disabled && kycStatus !== 'SUCCESSFUL'}
      selection={selection}
      onSelectionChange={({ nativeEvent }) => {
        const { start, end } = nativeEvent.selection;
        if (start === end) rememberCaret(start);
        else setSelection({ start: caret.current, end: caret.current });
      }}
      onFocus={(event) => {
        rememberCaret(value.length);
        onFocus?.(event);
      }}
      onChangeText={(text, typed) => {
        rememberCaret(text.length);
        onChangeText?.(text, typed);
      }}
      {...input}
    />
  );
}

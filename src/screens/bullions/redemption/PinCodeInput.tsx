import { SimpleInputBase } from '@/components/common/inputs/SimpleInputBase';
import { digitsOnly } from '@/utils/masks';

interface Props {
  value: string;
  onChange(pinCode: string): void;
}

export function PinCodeInput({ value, onChange }: Props) {
  return (
    <SimpleInputBase
      autoFocus
      placeholder="Enter your PIN code"
      inputMode="numeric"
      mask={digitsOnly}
      maxLength={6}
      value={value}
      setValue={onChange}
    />
  );
}

import { ThemedButton } from '@/components/common/buttons/ThemedButton';
import { useIsReadable } from '@/hooks/useIsReadable';
import { legacyColors } from '@/theme/palette';

interface Props {
  label: string;
  disabled?: boolean;
  /** Replaces the label with a spinner and ignores presses. */
  isBusy?: boolean;
  onPress(): void;
}

/** A form's main button. It ignores the second tap on the button that has opened the form. */
export function FormButton({ label, disabled = false, isBusy = false, onPress }: Props) {
  const isReadable = useIsReadable(true, 0);
  return (
    <ThemedButton
      variant={(disabled || !isReadable) && !isBusy ? 'disabled' : 'primary'}
      buttonLabel={label}
      buttonWidth="100%"
      buttonStyles={{ backgroundColor: legacyColors.primary }}
      isLoading={isBusy}
      onPress={onPress}
    />
  );
}

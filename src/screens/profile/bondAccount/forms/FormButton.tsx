import { ThemedButton } from '@/components/common/buttons/ThemedButton';
import { Colors } from '@/theme/appStyles';

interface Props {
  label: string;
  disabled?: boolean;
  /** Replaces the label with a spinner and ignores presses. */
  isBusy?: boolean;
  onPress(): void;
}

export const FormButton = ({ label, disabled = false, isBusy = false, onPress }: Props) => (
  <ThemedButton
    variant={disabled && !isBusy ? 'disabled' : 'primary'}
    buttonLabel={label}
    buttonWidth="100%"
    buttonStyles={{ backgroundColor: Colors.primary }}
    isLoading={isBusy}
    onPress={onPress}
  />
);

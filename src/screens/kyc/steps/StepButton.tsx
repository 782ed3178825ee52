import { StyleSheet } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { useIsReadable } from '@/hooks/useIsReadable';

interface Props {
  label: string;
  disabled?: boolean;
  /** Replaces the label with a spinner and ignores presses. */
  isBusy?: boolean;
  onPress(): void;
}

/** A step's main button. It ignores a second tap on that of the previous step. */
export function StepButton({ label, disabled = false, isBusy = false, onPress }: Props) {
  const isReadable = useIsReadable(true, 0);
  return (
    <RegularButton
      size="M"
      aria-label={label}
      label={isBusy ? '' : label}
      showActivityIndicator={isBusy}
      disabled={disabled || isBusy || !isReadable}
      onPress={onPress}
      buttonStyle={styles.kycStepButton}
    />
  );
}

const styles = StyleSheet.create({
  kycStepButton: { alignSelf: 'flex-start', minWidth: 100 },
});

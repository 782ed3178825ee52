/*
 * Gives the payment sheets' main button its shared size, colour and margins, and passes the label
 * and the press handler straight on.
 */
import { StyleSheet } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';

export function PayButton({ label, onPress }: { label: string; onPress(): void }) {
  return <RegularButton size="M" label={label} onPress={onPress} buttonStyle={styles.button} />;
}

const styles = StyleSheet.create({
  button: {
    marginTop: Space.S6,
    marginHorizontal: Space.S7,
    backgroundColor: legacyColors.secondary,
  },
});

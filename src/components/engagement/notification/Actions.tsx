import { StyleSheet, View } from 'react-native';
import type { ButtonStyle } from '@/components/common/buttons/buttonColors';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Space } from '@/theme/tokens';

interface Action {
  label: string;
  style: ButtonStyle;
  onPress(): void;
}

/** Buttons side by side, or one above the other when a label is too long for half the row. */
export function Actions({ actions }: { actions: readonly Action[] }) {
  return (
    <View style={styles.container}>
      <View style={styles.frame}>
        <View style={styles.row}>
          {actions.map((action) => (
            <View key={action.style} style={[styles.half, actions.length > 1 && { flexGrow: 1 }]}>
              <RegularButton size="S" buttonStyle={styles.button} {...action} />
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}

const BUTTON_WIDTH = 138;
const GAP = 15.09;

const styles = StyleSheet.create({
  container: { alignItems: 'center', paddingHorizontal: Space.S9 - GAP / 2 },
  // On phones, half of the row would be half of its width without the maximum.
  frame: { width: '100%', maxWidth: 2 * (BUTTON_WIDTH + GAP) },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: Space.S6 },
  half: { minWidth: '50%', paddingHorizontal: GAP / 2 },
  button: { paddingHorizontal: Space.S5 },
});

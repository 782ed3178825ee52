import { StyleSheet } from 'react-native';
import { Space } from '@/theme/tokens';
import { Icon } from '../Icon';
import { Touchable } from '../Touchable';

/** A header's back button, for pages that decide themselves where back leads. */
export function BackChevron({ onPress }: { onPress(): void }) {
  return (
    <Touchable aria-label="Go back" hitSlop={8} onPress={onPress} style={styles.button}>
      <Icon name="chevron-left" size={30} color="black" />
    </Touchable>
  );
}

const styles = StyleSheet.create({ button: { paddingHorizontal: Space.S5 } });

import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/common/Touchable';
import { legacyColors } from '@/theme/palette';
import { Text, TextStyles } from '@/theme/typography';

/** An underlined link on a line of its own, which opens a layer. */
export function TextLink({ label, onPress }: { label: string; onPress(): void }) {
  return (
    <Touchable hitSlop={12} onPress={onPress} style={styles.link}>
      <Text defaultStyle={TextStyles.Compact.Semibold.S} style={styles.text}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center' },
  text: { color: legacyColors.secondary, textDecorationLine: 'underline' },
});

import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

export function ProcessingLine() {
  return (
    <View role="status" style={styles.line}>
      <Text defaultStyle={TextStyles.Compact.Semibold.S} style={styles.text}>
        Processing your request...
      </Text>
      <ActivityIndicator aria-hidden size="small" color={legacyColors.secondary} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.S5,
    padding: Space.S7,
    backgroundColor: legacyColors.background,
  },
  text: { color: legacyColors.secondary },
});

import { StyleSheet, View } from 'react-native';
import { DashLine } from '@/components/common/text/DashLine';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

/** An "OR" divider. */
export function OrLine() {
  const dots = <DashLine dashWidth={1} dashGap={2} />;
  return (
    <View style={styles.row}>
      {dots}
      <Text defaultStyle={TextStyles.Compact.Regular.S} color="dim">
        OR
      </Text>
      {dots}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
});

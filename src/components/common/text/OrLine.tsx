import { StyleSheet, View } from 'react-native';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { DashLine } from './DashLine';

interface Props {
  /** How many round dots stand on each side. By default a dotted line fills the width. */
  dots?: number;
}

const DOT = 2;
const GAP = 6;

/** An "OR" divider. */
export function OrLine({ dots }: Props) {
  const line = dots ? (
    <DashLine
      dashWidth={DOT}
      dashGap={GAP}
      strokeWidth={DOT}
      containerStyle={{ flexGrow: 0, flexBasis: dots * (DOT + GAP) - GAP }}
    />
  ) : (
    <DashLine dashWidth={1} dashGap={2} />
  );
  return (
    <View style={styles.row}>
      {line}
      <Text defaultStyle={TextStyles.Compact.Regular.S} color="dim">
        OR
      </Text>
      {line}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Space.S6 },
});

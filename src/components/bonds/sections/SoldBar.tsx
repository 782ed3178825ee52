import { Animated, StyleSheet, View } from 'react-native';
import { soldVerb, useSoldFill } from '@/components/common/loading/useSoldFill';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  /** The bar is hidden unless this is above 0 and at most 100. */
  percentage?: number | string;
  /** Replaces the words after the percentage. */
  verb?: string;
}

const HEIGHT = 18;

/** How much of an asset has been sold, for the top edge of a card. */
export function SoldBar({ percentage, verb }: Props) {
  const fill = useSoldFill(percentage);
  if (!fill) return null;
  const { percent, width } = fill;
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.fill, percent < 100 && styles.roundEnd, { width }]} />
      <Text
        defaultStyle={TextStyles.Compact.Semibold['2XS']}
        color="static.always-black"
        style={styles.label}
      >
        {`${percent}% ${verb ?? soldVerb(percent)}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    height: HEIGHT,
    justifyContent: 'center',
    borderTopLeftRadius: Radius.L,
    borderTopRightRadius: Radius.L,
    backgroundColor: '#D9D9D9',
    overflow: 'hidden',
  },
  fill: { position: 'absolute', top: 0, bottom: 0, left: 0, backgroundColor: '#FF9E6E' },
  roundEnd: { borderTopRightRadius: HEIGHT / 2, borderBottomRightRadius: HEIGHT / 2 },
  label: { alignSelf: 'flex-end', marginRight: Space.S7 },
});

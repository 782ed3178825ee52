import { Animated, StyleSheet, View } from 'react-native';
import { Color } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { soldVerb, useSoldFill } from './useSoldFill';

interface Props {
  /** The bar is hidden unless this is above 0 and at most 100. */
  percentage?: number | string | null;
  /** "ipo" for a public issue, which is subscribed to, not sold. */
  assetType?: string;
}

/** How much of an asset has been sold. */
export function ProgressBar({ percentage, assetType }: Props) {
  const fill = useSoldFill(percentage);
  if (!fill) return null;
  const { percent, width } = fill;
  return (
    <View style={styles.row}>
      <View style={styles.track}>
        <Animated.View style={[styles.bar, { width }]} />
      </View>
      <Text defaultStyle={TextStyles.Paragraph.Regular['2XS']} style={styles.label}>
        {`${percent}% ${assetType === 'ipo' ? 'Subscribed' : soldVerb(percent)}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    overflow: 'hidden',
  },
  track: {
    width: '80%',
    flexShrink: 1, // leaves room for long labels
    height: 10,
    borderRadius: 100,
    backgroundColor: Color.Fill.disabled.LIGHT,
    overflow: 'hidden',
  },
  bar: { height: 10, borderRadius: 100, backgroundColor: Color.Fill.brand.primary.LIGHT },
  label: { flexShrink: 0, marginTop: 2, textAlign: 'left', color: '#646466' },
});

import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Color } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { numberOf } from '@/utils/readers';

interface Props {
  /** The bar is hidden unless this is above 0 and at most 100. */
  percentage?: number | string | null;
  /** "ipo" for a public issue, which is subscribed to, not sold. */
  assetType?: string;
}

function verb(percentage: number, assetType: string | undefined): string {
  if (assetType === 'ipo') return 'Subscribed';
  return percentage < 100 ? 'Sold' : 'Sold Out';
}

/** How much of an asset has been sold. */
export function ProgressBar({ percentage, assetType }: Props) {
  const percent = numberOf(percentage) ?? 0;
  const [animatedPercent] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // The native driver can't animate width.
    const animation = Animated.timing(animatedPercent, {
      toValue: percent,
      duration: 500,
      useNativeDriver: false,
    });
    animation.start();
    return animation.stop;
  }, [animatedPercent, percent]);

  if (percent <= 0 || percent > 100) return null;
  const width = animatedPercent.interpolate({
    inputRange: [0, 100],
    outputRange: ['0%', '100%'],
    extrapolate: 'clamp',
  });
  return (
    <View style={styles.row}>
      <View style={styles.track}>
        <Animated.View style={[styles.bar, { width }]} />
      </View>
      <Text defaultStyle={TextStyles.Paragraph.Regular['2XS']} style={styles.label}>
        {`${percent}% ${verb(percent, assetType)}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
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

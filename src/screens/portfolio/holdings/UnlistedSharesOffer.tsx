import { StyleSheet, View } from 'react-native';
import type { UnlistedHolding } from '@/api/unlistedRecords';
import { Svg } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { useOpenShare } from './useOpenShare';

/** An offer on a share that the user holds. */
export function UnlistedSharesOffer({ item: { product } }: { item: UnlistedHolding }) {
  const { theme } = useTheme();
  const openShare = useOpenShare(product);
  const { primary, 'primary-light': light } = Color.Fill.brand;
  return (
    <Touchable onPress={openShare} style={[styles.strip, { backgroundColor: light[theme] }]}>
      <Text defaultStyle={TextStyles.Paragraph.Regular.XS} style={styles.text}>
        {product?.offerOnShare?.text}
      </Text>
      <View style={[styles.circle, { backgroundColor: primary[theme] }]}>
        <Svg
          icon="arrow-narrow-right"
          size={16}
          stroke={Color.Icon.static['always-white'][theme]}
        />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: Space.S5,
    paddingHorizontal: Space.S6,
    borderRadius: Radius.ROUND,
  },
  text: { width: '80%' },
  circle: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.ROUND,
  },
});

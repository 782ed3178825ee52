/*
 * Lists the benefits of booking here: a large picture that opens the partner when pressed, and
 * below it two plain tiles with an icon and a short text. A placeholder replaces the whole band
 * while the page loads. The tiles get their icons as ready elements, so they need to know neither
 * the theme nor the icon's size.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Picture } from '@/components/common/Picture';
import { Svg } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import { openPartner } from '@/components/fd/openPartner';
import { scaleHeight } from '@/constants/metrics';
import { ASSET_HOST } from '@/settings/company';
import { useTheme } from '@/theme/ThemeContext';
import { Color } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { BAND_COLOR, scaledHeight, scaledWidth, styles as shared } from './styles';

export function BenefitsSection({ fdLoader }: { fdLoader: boolean }) {
  // Has to run before the early return, since React needs the same hooks in the same order on each
  // render.
  const { theme } = useTheme();
  if (fdLoader) return <SkeletonLoader width="100%" height={200} />;

  // Shared by both tiles, so their icons stay equal in size, line width and colour.
  const icon = { size: 58, strokeWidth: 2.67, stroke: Color.Icon.mid[theme] };
  return (
    <View style={[shared.band, styles.band]}>
      <Text style={[shared.title, styles.heading]}>Benefits with Parvel Money</Text>
      <Touchable aria-label="Book an FD without a new bank account" onPress={() => openPartner()}>
        <Picture
          uri={`${ASSET_HOST}app/images/fd/benefit-1.webp`}
          style={[shared.image, styles.benefit]}
        />
      </Touchable>
      <View style={[shared.row, styles.tiles]}>
        <BenefitCommonCard icon={<Svg icon="check-square" {...icon} />} text={'Easy\nWithdrawal'} />
        <BenefitCommonCard
          icon={<Svg icon="phone-01" {...icon} />}
          text={'100% Digital\nprocess'}
        />
      </View>
    </View>
  );
}

/**
 * Takes any element as its icon. The text may contain a line break, which is kept.
 */
export function BenefitCommonCard({ icon, text }: { icon: ReactNode; text: string }) {
  return (
    <View style={styles.tile}>
      {icon}
      <Text style={[shared.subtitle, styles.tileText]}>{text}</Text>
    </View>
  );
}

/**
 * The picture is at least 280 high and grows on larger windows: if 280 scales to 250 it stays at
 * 280, if it scales to 320 it becomes 320. Stretching the tiles makes both as tall as the taller
 * one, even if only one text wraps.
 */
const styles = StyleSheet.create({
  band: { backgroundColor: BAND_COLOR },
  heading: { color: 'white' },
  benefit: { height: Math.max(scaleHeight(280), 280) },
  tiles: { alignItems: 'stretch', gap: 24 },
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: scaledHeight(12),
    padding: scaledWidth(16),
    borderRadius: scaledWidth(8),
    backgroundColor: 'white',
  },
  tileText: { textAlign: 'center' },
});

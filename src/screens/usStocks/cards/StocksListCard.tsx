import { StyleSheet, View } from 'react-native';
import type { SSOTarget, USStockAsset } from '@/api/USStocksService';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { cardWidth } from '@/constants/metrics';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { AssetCard } from './AssetCard';

interface Props {
  title?: string;
  assets?: readonly USStockAsset[];
  callback?(target: SSOTarget): void;
  loading?: boolean;
}

const WIDTH = cardWidth(330);

export function StocksListCard({ title = '', assets = [], callback, loading = false }: Props) {
  const { theme } = useTheme();
  if (loading) return <SkeletonLoader width={WIDTH} height={270} borderRadius={Radius.XL} />;
  if (assets.length === 0) return null;

  const borderColor = Color.Stroke.default[theme];
  return (
    <View style={[styles.card, { borderColor, backgroundColor: Color.Fill.default[theme] }]}>
      <View style={[styles.heading, { borderColor }]}>
        <Text role="heading" defaultStyle={TextStyles.Eyebrow.M} color="dim">
          {title}
        </Text>
      </View>
      {assets.map((asset, index) => (
        <AssetCard
          key={asset.code}
          asset={asset}
          callback={callback}
          showBorderBottom={index < assets.length - 1}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: WIDTH, borderWidth: 1, borderRadius: Radius.XL, overflow: 'hidden' },
  heading: { paddingVertical: Space.S7, paddingHorizontal: Space.S8, borderBottomWidth: 1 },
});

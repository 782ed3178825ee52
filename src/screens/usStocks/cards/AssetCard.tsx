import { Pressable, StyleSheet, View } from 'react-native';
import type { SSOTarget, USStockAsset } from '@/api/USStocksService';
import { Picture } from '@/components/common/Picture';
import { Svg } from '@/components/common/Svg';
import { DashLine } from '@/components/common/text/DashLine';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  asset: USStockAsset;
  showBorderBottom?: boolean;
  callback?(target: SSOTarget): void;
}

/** A stock with its price, and the change of it. */
export function AssetCard({ asset, showBorderBottom = false, callback }: Props) {
  const { code, company, logo, price } = asset;
  return (
    <>
      <Pressable
        role="button"
        onPress={() => callback?.({ type: 'stocks', symbol: code })}
        style={styles.row}
      >
        {logo && <Picture uri={logo} style={styles.logo} />}
        <View style={styles.names}>
          <Text defaultStyle={TextStyles.Title['3XS']}>{code}</Text>
          <Text numberOfLines={1} defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
            {company}
          </Text>
        </View>
        {!!price && (
          <View style={styles.price}>
            <Text defaultStyle={TextStyles.Title['3XS']}>{`$${price}`}</Text>
            <Change {...asset} />
          </View>
        )}
      </Pressable>
      {showBorderBottom && <DashLine strokeWidth={0.5} />}
    </>
  );
}

function Change({ change, percentChange }: USStockAsset) {
  const { theme } = useTheme();
  if (change === undefined) return null;
  const trend = change < 0 ? 'error' : 'success';
  const percent = percentChange === undefined ? '' : ` (${percentChange.toFixed(2)}%)`;
  return (
    <View style={styles.change}>
      <Svg
        icon={change < 0 ? 'trending-down' : 'trending-up'}
        size={10}
        stroke={Color.Text.validation[trend][theme]}
      />
      <Text defaultStyle={TextStyles.Compact.Regular['2XS']} color={`validation.${trend}`}>
        {`$${change}${percent}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S6,
    paddingVertical: Space.S7,
    paddingHorizontal: Space.S8,
  },
  logo: { width: 32, height: 32 },
  names: { flex: 1, gap: Space.S2 },
  price: { alignItems: 'flex-end', gap: Space.S2 },
  change: { flexDirection: 'row', alignItems: 'center', gap: Space.S2 },
});

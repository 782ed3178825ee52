import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Figure } from '@/components/common/text/Figure';
import { useAppSelector } from '@/store/store';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatRupees } from '@/utils/money';
import { LiveBadge } from './LiveBadge';

interface Props {
  /** One line, for a coloured strip. */
  small?: boolean;
  /** "BUY" is the price that the user buys at; any other mode shows the sell price. */
  mode?: string;
  loading?: boolean;
}

/** The active metal's current price per gram. */
export function LivePriceStrip({ small = false, mode = 'BUY', loading = false }: Props) {
  const side = mode === 'BUY' ? 'BUY' : 'SELL';
  const price = useAppSelector(
    ({ bullions }) => bullions.livePrice[side][bullions.activeProductCode] || undefined,
  );
  const isFetchingPrice = useAppSelector(
    ({ bullions }) => bullions.isFetchingBuyPrice[bullions.activeProductCode] === true,
  );

  if (loading || (isFetchingPrice && price === undefined)) return <Placeholder small={small} />;

  const label = `${side === 'BUY' ? 'Buying' : 'Sell'} price`;
  return (
    <View style={styles.strip}>
      {small ? (
        <View style={styles.line}>
          <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid">
            {label}
          </Text>
          <Text defaultStyle={TextStyles.Compact.Semibold.S}>{`${formatRupees(price)}/gm`}</Text>
        </View>
      ) : (
        <Figure
          label={`${label} (per gm)`}
          value={formatRupees(price)}
          valueStyle={TextStyles.Title['2XS']}
        />
      )}
      <LiveBadge />
    </View>
  );
}

function Placeholder({ small }: { small: boolean }) {
  return (
    <View style={styles.strip}>
      <View style={small ? styles.line : styles.column}>
        <SkeletonLoader width={small ? 90 : 120} height={small ? 16 : 12} borderRadius={4} />
        <SkeletonLoader width={small ? 80 : 100} height={small ? 16 : 20} borderRadius={4} />
      </View>
      <SkeletonLoader width={40} height={20} borderRadius={10} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: Space.S5,
  },
  line: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: Space.S4 },
  column: { gap: Space.S3 },
});

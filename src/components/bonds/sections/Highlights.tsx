import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { Icon } from '@/components/common/Icon';
import { Touchable } from '@/components/common/Touchable';
import { legacyColors } from '@/theme/palette';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { useLiquidityAlert } from './useLiquidityAlert';

const LIQUIDITY = 'Anytime Liquidity';

interface Props extends Pick<AssetRecord, 'highlights'> {
  /** Chooses the chips that tell what selling early costs. By default, their text does. */
  isAboutLiquidity?(text: string, index: number): boolean;
}

const namesLiquidity = (text: string) => text === LIQUIDITY;

/** An asset's selling points, as chips. */
export function Highlights({ highlights = [], isAboutLiquidity = namesLiquidity }: Props) {
  if (highlights.length === 0) return null;
  return (
    <View style={styles.row}>
      {highlights.map(({ text }, index) =>
        isAboutLiquidity(text, index) ? (
          <LiquidityChip key={text} text={text} />
        ) : (
          <View key={text} style={styles.chip}>
            <Text style={styles.text}>{text}</Text>
          </View>
        ),
      )}
    </View>
  );
}

function LiquidityChip({ text }: { text: string }) {
  const explain = useLiquidityAlert();
  return (
    <Touchable aria-label={`About ${text}`} hitSlop={9} onPress={explain} style={styles.chip}>
      <Text style={styles.text}>{text}</Text>
      <Icon name="information-outline" size={16} color={legacyColors.secondary} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: Space.S5 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S3,
    maxWidth: '100%',
    paddingVertical: Space.S3,
    paddingHorizontal: Space.S5,
    borderWidth: 1,
    borderColor: legacyColors.secondary,
    borderRadius: Radius.XL,
  },
  text: { ...TextStyles.Compact.Medium.XS, flexShrink: 1, color: legacyColors.secondary },
});

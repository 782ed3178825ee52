import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { TINT } from '@/components/bonds/SectionCard';
import { InfoButton } from '@/components/common/buttons/InfoButton';
import { Icon } from '@/components/common/Icon';
import { legacyColors } from '@/theme/palette';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { CAP_INFO, FLOOR_INFO, figuresOf } from '../figures';

export function TermsSummary({ asset }: { asset?: AssetRecord }) {
  const { minReturns, maxReturns, multiplier } = figuresOf(asset);
  return (
    <View style={styles.summary}>
      <Text defaultStyle={TextStyles.Title['2XS']}>{asset?.productName ?? MISSING}</Text>
      <View style={styles.bounds}>
        <Term label="Min. Returns" value={minReturns} info={FLOOR_INFO} />
        <Term label="Max. Returns" value={maxReturns} info={CAP_INFO} />
      </View>
      <Term label="Nifty Multiplier" value={multiplier} />
    </View>
  );
}

function Term({ label, value, info }: { label: string; value: string; info?: string }) {
  return (
    <View style={styles.term}>
      <Icon name="check-circle" size={14} color={legacyColors.secondary} />
      <Text defaultStyle={TextStyles.Compact.Regular.XS}>
        {label}: <Text defaultStyle={TextStyles.Compact.Bold.XS}>{value}</Text>
      </Text>
      {info && <InfoButton topic={label} text={info} />}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: {
    gap: Space.S5,
    padding: Space.S6,
    borderRadius: Radius.M,
    backgroundColor: TINT,
  },
  bounds: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Space.S7, rowGap: Space.S5 },
  term: { flexDirection: 'row', alignItems: 'center', gap: Space.S4 },
});

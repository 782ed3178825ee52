import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionCard, SectionTitle } from '@/components/bonds/SectionCard';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Table } from '@/components/common/lists/Table';
import { Touchable } from '@/components/common/Touchable';
import type { RouteOf } from '@/services/routeParams';
import { legacyColors } from '@/theme/palette';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatRupees } from '@/utils/money';
import { InvestmentSteps } from '../bid/InvestmentSteps';
import { PickerRow } from './PickerRow';
import { SelectedItemsDialog } from './SelectedItemsDialog';
import { COLUMNS } from './seriesRows';
import { TableScroll } from './TableScroll';
import { PAYOUTS, type Payout, useSeriesPicker } from './useSeriesPicker';

/** The former picker of series, for the issue that the route names. It places no bid. */
export function IpoTableComponent() {
  const { params } = useRoute<RouteOf<'IpoAssetDetailsScreen'>>();
  const assetCode = params?.assetCode ?? '';
  return <Picker key={assetCode} assetCode={assetCode} />;
}

function Picker({ assetCode }: { assetCode: string }) {
  const { payout, rows, picked, isChecked, countOf, choose, toggle, setUnit } =
    useSeriesPicker(assetCode);
  const [showsPicked, setShowsPicked] = useState(false);
  const total = picked.reduce((sum, { bidAmount }) => sum + bidAmount, 0);

  return (
    <SectionCard>
      <InvestmentSteps stepNumber={1} />
      <SectionTitle title="Choose Interest Payout" />
      <View role="radiogroup" aria-label="Interest payout" style={styles.pills}>
        {PAYOUTS.map((option) => (
          <Pill
            key={option}
            payout={option}
            count={countOf(option)}
            isChosen={option === payout}
            onPress={() => choose(option)}
          />
        ))}
      </View>
      <TableScroll minWidth={560} maxHeight={400}>
        <Table columns={COLUMNS}>
          {rows.map((row) => (
            <PickerRow
              key={row.ISIN}
              row={row}
              isChecked={isChecked(row)}
              onToggle={() => toggle(row.ISIN)}
              onUnit={(unit) => setUnit(row.ISIN, unit)}
            />
          ))}
        </Table>
      </TableScroll>
      <View style={styles.total}>
        <Text defaultStyle={TextStyles.Compact.Regular.S}>Total Bid Amount:</Text>
        <Text defaultStyle={TextStyles.Compact.Bold.S}>
          {formatRupees(total, { space: true, style: 'plain' })}
        </Text>
      </View>
      <Touchable hitSlop={10} onPress={() => setShowsPicked(true)} style={styles.link}>
        <Text style={styles.linkText}>{`Total Selected Bids : ${picked.length}`}</Text>
      </Touchable>
      <RegularButton size="M" label="Next" />
      <SelectedItemsDialog
        isOpen={showsPicked}
        rows={picked}
        onClose={() => setShowsPicked(false)}
      />
    </SectionCard>
  );
}

interface PillProps {
  payout: Payout;
  count: number;
  isChosen: boolean;
  onPress(): void;
}

function Pill({ payout, count, isChosen, onPress }: PillProps) {
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      aria-label={`${payout}, ${count} selected`}
      onPress={onPress}
      style={[styles.pill, isChosen && styles.chosen]}
    >
      <Text style={[styles.pillText, isChosen && styles.chosenText]}>{payout}</Text>
      <View style={styles.badge}>
        <Text style={styles.count}>{count}</Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pills: { flexDirection: 'row', gap: Space.S4 },
  pill: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.S3,
    height: 36,
    borderWidth: 1,
    borderColor: legacyColors.secondary,
    borderRadius: Radius.ROUND,
  },
  chosen: { backgroundColor: legacyColors.secondary },
  pillText: { ...TextStyles.Compact.Medium.XS, color: legacyColors.secondary },
  chosenText: { color: legacyColors.buttonText },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 16,
    height: 16,
    borderRadius: Radius.ROUND,
    backgroundColor: legacyColors.secondaryLight,
  },
  count: { ...TextStyles.Compact.Semibold['2XS'], color: legacyColors.secondary },
  total: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  link: { alignSelf: 'flex-start' },
  linkText: {
    ...TextStyles.Compact.Medium.S,
    color: legacyColors.secondary,
    textDecorationLine: 'underline',
  },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UnlistedEquityAsset, UnlistedPriceQuote } from '@/api/unlistedRecords';
import { Collapsible } from '@/components/common/Collapsible';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { TableRows } from '../company/Table';
import { useOutlines } from '../company/useOutlines';

interface Props {
  basket: UnlistedEquityAsset;
  distribution: UnlistedPriceQuote['distribution'];
}

export function BasketBreakUp({ basket, distribution }: Props) {
  const { theme } = useTheme();
  const { card } = useOutlines();
  // Only another distribution replaces the last one.
  const [entries, setEntries] = useState(distribution);
  if (distribution && distribution !== entries) setEntries(distribution);

  const nameOf = (isin?: string) =>
    basket.basketConstituents?.find(({ ISIN }) => isin && ISIN === isin)?.company?.displayName;

  return (
    <Collapsible title="Basket Breakup" style={card}>
      {!entries?.length && (
        <Text color="mid" defaultStyle={TextStyles.Compact.Regular.S}>
          {MISSING}
        </Text>
      )}
      {entries?.map(({ ISIN, unitPrice, units, amount }, index) => (
        <View key={ISIN ?? index}>
          <View style={[styles.name, { backgroundColor: Color.Fill.secondary[theme] }]}>
            <Text role="heading" defaultStyle={TextStyles.Compact.Semibold.S}>
              {nameOf(ISIN) ?? MISSING}
            </Text>
          </View>
          <View style={styles.rows}>
            <TableRows
              rows={[
                { label: 'Price', value: formatRupees(unitPrice) },
                { label: 'Units', value: units },
                { label: 'Amount', value: formatRupees(amount) },
              ]}
            />
          </View>
        </View>
      ))}
    </Collapsible>
  );
}

const styles = StyleSheet.create({
  name: { paddingVertical: Space.S5, paddingHorizontal: Space.S6, borderRadius: Radius.M },
  rows: { paddingHorizontal: Space.S6 },
});

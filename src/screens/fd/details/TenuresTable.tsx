/*
 * Shows an offer's interest rates as a table with one row per tenure. `tenureRows` turns the offer
 * into finished texts, and this component decides how many of them to draw. A long table starts
 * out shortened, and the button below it switches between the short and the full form.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FdProduct } from '@/api/FdService';
import { Card } from '@/components/common/Card';
import { Touchable } from '@/components/common/Touchable';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { SectionTitle } from './SectionTitle';
import { tenureRows } from './tenureRows';

const COLLAPSED_COUNT = 4;
/**
 * The order must match that of the three cells in each row below. The names also serve as keys, so
 * they have to differ.
 */
const COLUMNS = ['Tenure', 'Regular', 'Sr. Citizen'];

export function TenuresTable({ offer }: { offer: Partial<FdProduct> }) {
  const { theme } = useTheme();
  const [showsAll, setShowsAll] = useState(false);
  // The rows keep the order of the offer's own list, so the shortened table shows its first
  // entries, not its best rates.
  const rows = tenureRows(offer);
  const line = { borderColor: Color.Stroke.default[theme] };

  // `slice(0, undefined)` returns the whole list: of six rows, four show at first and six after a
  // press. With four rows or fewer there is nothing to reveal, so the button is left out. An offer
  // that is still loading gives the header row alone.
  return (
    <View style={styles.section}>
      <SectionTitle title="Popular Tenure Options" />
      <Card style={styles.box}>
        <View role="table" aria-label="Interest rates">
          <View role="row" style={[styles.row, { backgroundColor: Color.Fill.secondary[theme] }]}>
            {COLUMNS.map((column) => (
              <View key={column} role="columnheader" style={styles.cell}>
                <Text defaultStyle={TextStyles.Compact.Semibold.S}>{column}</Text>
              </View>
            ))}
          </View>
          {rows.slice(0, showsAll ? undefined : COLLAPSED_COUNT).map((row, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the rows keep their order
            <View key={index} role="row" style={[styles.row, styles.ruled, line]}>
              <Cell text={row.tenure} />
              <Cell text={row.regular} />
              <Cell text={row.senior} />
            </View>
          ))}
        </View>
        {rows.length > COLLAPSED_COUNT && (
          <Touchable
            aria-expanded={showsAll}
            onPress={() => setShowsAll(!showsAll)}
            style={[styles.toggle, styles.ruled, line]}
          >
            <Text defaultStyle={TextStyles.Compact.Semibold.S} color="link.default">
              {showsAll ? 'Hide' : 'View All Tenures'}
            </Text>
          </Touchable>
        )}
      </Card>
    </View>
  );
}

function Cell({ text }: { text: string }) {
  return (
    <View role="cell" style={styles.cell}>
      <Text defaultStyle={TextStyles.Compact.Regular.S}>{text}</Text>
    </View>
  );
}

/**
 * Lines are drawn as top borders, so the last row has none beneath it unless the button follows.
 * Equal `flex` on the cells keeps the columns aligned between rows.
 */
const styles = StyleSheet.create({
  section: { gap: Space.S6 },
  box: { gap: 0, padding: 0, overflow: 'hidden' },
  row: { flexDirection: 'row' },
  ruled: { borderTopWidth: 1 },
  cell: { flex: 1, alignItems: 'center', padding: Space.S6 },
  toggle: { alignItems: 'center', padding: Space.S7 },
});

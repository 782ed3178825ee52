import { StyleSheet, View } from 'react-native';
import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { TableHeader, TableRows } from './Table';

const NOTE =
  '*Shares are held in the capacity as a Trustee of Financial Service Trust and Securities Services Trust.';

export function Shareholding({ item }: { item: UnlistedEquityAsset }) {
  const { theme } = useTheme();
  const holders = item.company?.shareHoldingPattern ?? [];
  return (
    <View>
      <TableHeader label="Name">
        <Text defaultStyle={TextStyles.Compact.Semibold.S}>Holding</Text>
      </TableHeader>
      <TableRows
        rows={holders.map(({ shareHolder, percentage }) => ({
          label: shareHolder,
          value: percentage,
        }))}
      />
      <View style={[styles.note, { backgroundColor: Color.Fill.secondary[theme] }]}>
        <Text color="mid" defaultStyle={TextStyles.Paragraph.Regular.XS}>
          {NOTE}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: Space.S6, padding: Space.S6, borderRadius: Radius.M },
});

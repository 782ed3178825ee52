/*
 * Lists the directors and the senior managers in one collapsible block, divided by a line. Both
 * groups go through `Officers`, which lays them out in two columns and handles missing people or
 * details.
 */
import { StyleSheet, View } from 'react-native';
import type { CompanyOfficer, UnlistedEquityAsset } from '@/api/unlistedRecords';
import { Collapsible } from '@/components/common/Collapsible';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { useOutlines } from './useOutlines';

interface Props {
  item: UnlistedEquityAsset;
  loading: boolean;
}

export function BoardOfDirectors({ item, loading }: Props) {
  const { lineAbove } = useOutlines();
  return (
    <Collapsible title="Board of Directors" loading={loading} style={lineAbove}>
      <Officers officers={item.boardOfDirectors} />
      <View style={lineAbove} />
      <Text role="heading" defaultStyle={TextStyles.Title['2XS']}>
        Senior Management
      </Text>
      <Officers officers={item.seniorManagement} />
    </Collapsible>
  );
}

/**
 * A missing list and an empty one both end in a single `MISSING`, so the heading above never
 * stands over a blank space.
 */
function Officers({ officers = [] }: { officers?: CompanyOfficer[] }) {
  if (officers.length === 0) {
    return (
      <Text color="mid" defaultStyle={TextStyles.Compact.Regular.S}>
        {MISSING}
      </Text>
    );
  }
  // Name and designation fall back separately, so a person with only one of them still gets a
  // cell.
  return (
    <View style={styles.grid}>
      {officers.map(({ fullName = MISSING, designation = MISSING }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat, and never move
        <View key={index} style={styles.officer}>
          <Text defaultStyle={TextStyles.Compact.Semibold.S}>{fullName}</Text>
          <Text color="mid" defaultStyle={TextStyles.Compact.Regular.XS}>
            {designation}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Two cells of 50% fill a row exactly. The space between the columns is therefore padding inside
 * the cell: a column gap would make the pair too wide and wrap each officer onto a separate line.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Space.S7 },
  officer: { width: '50%', gap: Space.S2, paddingRight: Space.S6 },
});

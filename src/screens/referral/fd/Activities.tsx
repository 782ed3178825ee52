/*
 * Renders what the referred friends have done as a table under a heading. The activities pass
 * through `activityRows` together with the deposit programme's benefit, and each resulting row
 * becomes an array of cells for `FoldedTable`. Without rows the whole section is left out, heading
 * included.
 */
import { StyleSheet, View } from 'react-native';
import type { ReferralActivity } from '@/api/ReferralService';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { activityRows } from '../programme/activityRows';
import { FoldedTable } from '../programme/FoldedTable';
import { DEPOSIT_PROGRAMME } from '../programme/programmes';
import { StepStatus } from '../programme/StepStatus';

/**
 * Cells are matched to these columns by position. A column that is added or moved needs the same
 * change in the array built for each row below.
 */
const COLUMNS = [
  { header: 'Email', width: 2.7 },
  { header: 'Type' },
  { header: 'Sub Type' },
  { header: 'Status', width: 0.8 },
  { header: 'Benefit', width: 0.75 },
];

/** What the friends have done, and what it has earned the user. */
export function Activities({ activities }: { activities: readonly ReferralActivity[] }) {
  const rows = activityRows(activities, DEPOSIT_PROGRAMME.benefit);
  // Tests the derived rows, so the section also stays away when there are activities but none of
  // them yields a row.
  if (rows.length === 0) return null;
  return (
    <View style={styles.section}>
      <Text role="heading" defaultStyle={TextStyles.Title['3XS']}>
        Activities
      </Text>
      <FoldedTable
        hasFilledHeader
        minWidth={356}
        columns={COLUMNS}
        rows={rows.map(({ email, type, subType, isDone, benefit }) => [
          email,
          type,
          subType,
          <StepStatus key="status" isDone={isDone} look="text" />,
          benefit,
        ])}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: Space.S6 } });

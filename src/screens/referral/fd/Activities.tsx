import { ScrollView, StyleSheet, View } from 'react-native';
import type { ReferralActivity } from '@/api/ReferralService';
import { Table, TableRow } from '@/components/common/lists/Table';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { activityRows } from '../programme/activityRows';
import { FoldedRows } from '../programme/FoldedRows';
import { DEPOSIT_PROGRAMME } from '../programme/programmes';
import { StepStatus } from '../programme/StepStatus';

const COLUMNS = [
  { header: 'Email', width: 2.6 },
  { header: 'Type' },
  { header: 'Sub Type' },
  { header: 'Status' },
  { header: 'Benefit' },
];
const SHOWN_ACTIVITIES = 10;

/** What the friends have done, and what it has earned the user. */
export function Activities({ activities }: { activities: readonly ReferralActivity[] }) {
  const rows = activityRows(activities, DEPOSIT_PROGRAMME.benefit);
  if (rows.length === 0) return null;
  return (
    <View style={styles.section}>
      <Text role="heading" defaultStyle={TextStyles.Title['3XS']}>
        Activities
      </Text>
      <FoldedRows rows={rows} limit={SHOWN_ACTIVITIES}>
        {(shown) => (
          <ScrollView horizontal persistentScrollbar contentContainerStyle={styles.scrolled}>
            <View style={styles.table}>
              <Table columns={COLUMNS} hasFilledHeader>
                {shown.map(({ email, type, subType, isDone, benefit }, index) => (
                  <TableRow
                    // biome-ignore lint/suspicious/noArrayIndexKey: activities have no id
                    key={index}
                    columns={COLUMNS}
                    cells={[
                      email,
                      type,
                      subType,
                      <StepStatus key="status" isDone={isDone} look="text" />,
                      benefit,
                    ]}
                  />
                ))}
              </Table>
            </View>
          </ScrollView>
        )}
      </FoldedRows>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Space.S6 },
  scrolled: { flexGrow: 1 },
  // On phones that are narrower it scrolls sideways.
  table: { flexGrow: 1, width: 356 },
});

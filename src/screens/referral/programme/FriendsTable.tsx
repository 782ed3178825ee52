import { StyleSheet, View } from 'react-native';
import type { ReferralActivity, ReferralDetails } from '@/api/ReferralService';
import { InfoButton } from '@/components/common/buttons/InfoButton';
import { Table, TableRow } from '@/components/common/lists/Table';
import { Space } from '@/theme/tokens';
import { isRegistered } from './activityRows';
import { FoldedRows } from './FoldedRows';
import { type StatusLook, StepStatus } from './StepStatus';

interface Props {
  friends: NonNullable<ReferralDetails['referral']>;
  activities: readonly ReferralActivity[];
  look: StatusLook;
}

const COLUMNS = [{ header: 'Email', width: 2 }, { header: 'Status' }];
const SHOWN_FRIENDS = 10;

/** The invited friends, and whether they have signed up. */
export const FriendsTable = ({ friends, activities, look }: Props) => (
  <FoldedRows rows={friends} limit={SHOWN_FRIENDS} verb={look === 'pill' ? 'Show' : 'View'}>
    {(shown) => (
      <Table columns={COLUMNS} hasFilledHeader={look === 'text'}>
        {shown.map(({ email }, index) => {
          const isDone = isRegistered(email, activities);
          return (
            <TableRow
              // biome-ignore lint/suspicious/noArrayIndexKey: an address may be listed twice
              key={index}
              columns={COLUMNS}
              cells={[
                email,
                <View key="status" style={styles.status}>
                  <StepStatus isDone={isDone} look={look} />
                  {!isDone && (
                    <InfoButton
                      topic={`the status of ${email ?? 'this friend'}`}
                      text="Friends invited via email but not registered"
                    />
                  )}
                </View>,
              ]}
            />
          );
        })}
      </Table>
    )}
  </FoldedRows>
);

const styles = StyleSheet.create({
  status: { flexDirection: 'row', alignItems: 'center', gap: Space.S3 },
});

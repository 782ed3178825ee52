import { StyleSheet, View } from 'react-native';
import type { ReferralActivity, ReferralDetails } from '@/api/ReferralService';
import { InfoButton } from '@/components/common/buttons/InfoButton';
import { Space } from '@/theme/tokens';
import { isRegistered } from './activityRows';
import { FoldedTable } from './FoldedTable';
import { type StatusLook, StepStatus } from './StepStatus';

interface Props {
  friends: NonNullable<ReferralDetails['referral']>;
  activities: readonly ReferralActivity[];
  look: StatusLook;
}

const COLUMNS = [{ header: 'Email', width: 2 }, { header: 'Status' }];

/** The invited friends, and whether they have signed up. */
export const FriendsTable = ({ friends, activities, look }: Props) => (
  <FoldedTable
    columns={COLUMNS}
    verb={look === 'pill' ? 'Show' : 'View'}
    hasFilledHeader={look === 'text'}
    rows={friends.map(({ email }) => [
      email,
      <SignUpStatus
        key="status"
        email={email}
        isDone={isRegistered(email, activities)}
        look={look}
      />,
    ])}
  />
);

interface StatusProps {
  email?: string;
  isDone: boolean;
  look: StatusLook;
}

const SignUpStatus = ({ email = 'this friend', isDone, look }: StatusProps) => (
  <View style={styles.status}>
    <StepStatus isDone={isDone} look={look} />
    {!isDone && (
      <InfoButton
        topic={`the status of ${email}`}
        text="Friends invited via email but not registered"
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  status: { flexDirection: 'row', alignItems: 'center', gap: Space.S3 },
});

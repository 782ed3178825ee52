/*
 * Shows the user's deposit referrals on a closable page: three totals, the table of friends and
 * the activities. The data comes from the caller through `referrals`, and nothing is fetched here.
 * `LoadedReferrals` gets the whole request state and wraps `Content`, which lays out the lists and
 * figures. Friends and activities each disappear with their heading when there is nothing to list.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { ClosablePage } from '@/components/common/sheets/ClosablePage';
import { legacyColors } from '@/theme/palette';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatRupees } from '@/utils/money';
import { FriendsTable } from '../programme/FriendsTable';
import { LoadedReferrals } from '../programme/LoadedReferrals';
import type { Referrals } from '../programme/useReferrals';
import { Activities } from './Activities';

interface Props {
  /**
   * The caller owns this state. `onClose` has to set it to false, or the page stays open.
   */
  isOpen: boolean;
  referrals: Referrals;
  onClose(): void;
}

export const ReferralDashboard = ({ isOpen, referrals, onClose }: Props) => (
  <ClosablePage isOpen={isOpen} title="Referral Dashboard" onClose={onClose}>
    <LoadedReferrals referrals={referrals}>
      <Content {...referrals} />
    </LoadedReferrals>
  </ClosablePage>
);

function Content({ friends, activities, insights }: Referrals) {
  // These defaults apply to undefined only. They let the totals show 0 when an insight is absent.
  const { totalRewards = 0, registered = 0, pending = 0 } = insights;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.totals}>
        <Total
          isFilled
          value={formatRupees(totalRewards, { space: true, decimals: 0 })}
          label="Total Rewards"
        />
        <Total value={registered} label="Registered Friends" />
        <Total value={pending} label="Pending Requests" />
      </View>
      {friends.length > 0 && (
        <View style={styles.section}>
          <Text role="heading" defaultStyle={TextStyles.Title['3XS']}>
            Referred Friends ({friends.length})
          </Text>
          <FriendsTable friends={friends} activities={activities} look="text" />
        </View>
      )}
      <Activities activities={activities} />
    </ScrollView>
  );
}

/**
 * `value` is shown as it is given, so sums have to be formatted by the caller, while counts can be
 * passed as plain numbers.
 */
interface TotalProps {
  value: string | number;
  label: string;
  isFilled?: boolean;
}

/**
 * The filled styles come after the base styles in each array, because the later entry wins. That
 * is how the filled box replaces the border colour and flexGrow of `total`.
 */
const Total = ({ value, label, isFilled = false }: TotalProps) => (
  <View style={[styles.total, isFilled && styles.filled]}>
    <Text
      defaultStyle={TextStyles.Title['3XS']}
      style={[styles.centred, isFilled && styles.onFill]}
    >
      {value}
    </Text>
    <Text
      defaultStyle={TextStyles.Compact.Regular.XS}
      style={[styles.centred, isFilled && styles.onFill]}
    >
      {label}
    </Text>
  </View>
);

/**
 * All three boxes start from a basis of 0 and share the free width by flexGrow, 1.2 to 1 to 1. Of
 * 320 free points the filled box gets 120 and the others 100 each.
 */
const styles = StyleSheet.create({
  content: { gap: Space.S9, padding: Space.S7 },
  section: { gap: Space.S6 },
  totals: { flexDirection: 'row', gap: Space.S5 },
  total: {
    flexGrow: 1,
    flexBasis: 0,
    alignItems: 'center',
    gap: Space.S4,
    paddingVertical: Space.S7,
    paddingHorizontal: Space.S4,
    borderWidth: 1,
    borderColor: Color.Stroke.default.LIGHT,
    borderRadius: Radius.M,
  },
  // Large sums need more room than the counts.
  filled: {
    flexGrow: 1.2,
    borderColor: legacyColors.secondary,
    backgroundColor: legacyColors.secondary,
  },
  onFill: { color: legacyColors.buttonText },
  centred: { textAlign: 'center' },
});

import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/common/headers/Header';
import { PageScroll } from '@/components/common/lists/PageScroll';
import { PageLayer } from '@/components/common/sheets/PageLayer';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { activityRows } from '../programme/activityRows';
import { FriendsTable } from '../programme/FriendsTable';
import { LoadedReferrals } from '../programme/LoadedReferrals';
import { GENERAL_PROGRAMME } from '../programme/programmes';
import type { Referrals } from '../programme/useReferrals';
import { ActivityCards } from './ActivityCards';
import { Totals } from './Totals';

interface Props {
  isOpen: boolean;
  referrals: Referrals;
  onClose(): void;
}

const TITLE = 'Your Rewards';

/** The rewards, friends and activities of the general programme. */
export const ReferralDashboardModal = ({ isOpen, referrals, onClose }: Props) => (
  <PageLayer isOpen={isOpen} label={TITLE} onBack={onClose}>
    <Header
      type="generic"
      showNavLeft
      navLeftIcon="arrow-narrow-left"
      navLeftCallback={onClose}
      title={TITLE}
    />
    <LoadedReferrals referrals={referrals}>
      <PageScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <Totals insights={referrals.insights} />
        <Friends {...referrals} />
        <Activities {...referrals} />
      </PageScroll>
    </LoadedReferrals>
  </PageLayer>
);

const Friends = ({ friends, activities }: Referrals) =>
  friends.length === 0 ? (
    <View style={[styles.section, styles.empty]}>
      <Title text="Referral rewards await!" />
      <Text defaultStyle={TextStyles.Paragraph.Regular.XS} color="mid" style={styles.centred}>
        {
          'Refer your friends and get ₹200 cashback and 1% of the\namount invested by your friend in the offer period.'
        }
      </Text>
    </View>
  ) : (
    <View style={styles.section}>
      <Title text="Referred Friends" />
      <FriendsTable friends={friends} activities={activities} look="pill" />
    </View>
  );

function Activities({ activities }: Referrals) {
  const rows = activityRows(activities, GENERAL_PROGRAMME.benefit);
  if (rows.length === 0) return null;
  return (
    <View style={styles.section}>
      <Title text="Activities" />
      <ActivityCards rows={rows} />
    </View>
  );
}

const Title = ({ text }: { text: string }) => (
  <Text role="heading" defaultStyle={TextStyles.Title['3XS']}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  page: { gap: Space.S11, paddingHorizontal: Space.S7, paddingBottom: Space.S11 },
  section: { gap: Space.S6 },
  empty: { alignItems: 'center' },
  centred: { textAlign: 'center' },
});

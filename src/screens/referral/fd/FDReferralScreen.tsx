/*
 * Puts together the fixed deposit referral page and the dashboard that opens from it.
 * `useReferrals` is called once here, and its result goes to both `ReferNow` and
 * `ReferralDashboard`. A reload after an invitation therefore also updates the figures in the
 * dashboard.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { Screen } from '@/components/common/Screen';
import { REFERRAL_GIFT_BANNER } from '@/settings/company';
import { Space } from '@/theme/tokens';
import { DEPOSIT_PROGRAMME } from '../programme/programmes';
import { useReferrals } from '../programme/useReferrals';
import { HowItWorks } from './HowItWorks';
import { ReferNow } from './ReferNow';
import { ReferralDashboard } from './ReferralDashboard';
import { ReferralFaqs } from './ReferralFaqs';
import { RewardTiers } from './RewardTiers';
import { Welcome } from './Welcome';

/** The referral programme for fixed deposits. */
export function FDReferralScreen() {
  const referrals = useReferrals(DEPOSIT_PROGRAMME);
  // Kept here because one child opens the dashboard and another closes it.
  const [isDashboardOpen, setDashboardOpen] = useState(false);
  return (
    <Screen hasHeader style={styles.page}>
      <Welcome />
      <RewardTiers />
      <ReferNow referrals={referrals} showDashboard={() => setDashboardOpen(true)} />
      <Picture uri={REFERRAL_GIFT_BANNER} fit="cover" style={styles.gift} />
      <HowItWorks />
      <ReferralFaqs />
      <ReferralDashboard
        isOpen={isDashboardOpen}
        referrals={referrals}
        onClose={() => setDashboardOpen(false)}
      />
    </Screen>
  );
}

/**
 * The negative margin of the gift banner cancels the page's horizontal padding, so the picture
 * spans the full width. Both have to use the same token.
 */
const styles = StyleSheet.create({
  page: { gap: Space.S9, padding: Space.S7 },
  gift: { height: 150, marginHorizontal: -Space.S7 },
});

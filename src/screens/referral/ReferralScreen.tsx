import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { FaqComponent } from '@/components/common/faq/FaqComponent';
import type { PageScrollHandle } from '@/components/common/lists/PageScroll';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Screen } from '@/components/common/Screen';
import { FailedView } from '@/components/common/StateViews';
import { Tabs } from '@/components/common/tabs/Tabs';
import { Radius, Space } from '@/theme/tokens';
import { ReferralDashboardModal } from './dashboard/ReferralDashboardModal';
import { CustomerReviews } from './general/CustomerReviews';
import { ReferSection } from './general/ReferSection';
import { RewardsSection } from './general/RewardsSection';
import { useReferralData } from './general/useReferralData';
import { ReferNowModal } from './invite/ReferNowModal';

const TABS = [
  { title: 'Refer', value: 'referral' },
  { title: 'Rewards', value: 'rewards' },
];

/** Of the tabs, the introduction, its banner, the slides, the review and the FAQs. */
const SECTION_HEIGHTS = [100, 150, 300, 400, 200, 400];

/** The general referral programme. Only users whose KYC is approved can refer friends. */
export function ReferralScreen() {
  const { name, isApproved, isLoading, hasUserFailed, reloadUser, referrals, rewards, faqs } =
    useReferralData();
  const [tab, setTab] = useState('referral');
  const [openLayer, setOpenLayer] = useState<'invite' | 'dashboard'>();
  const scrollRef = useRef<PageScrollHandle>(null);
  const closeLayer = () => setOpenLayer(undefined);

  /** For links far below the tabs. */
  const goToTab = (section: string) => {
    setTab(section);
    scrollRef.current?.scrollTo({ y: 0, animated: true });
  };

  if (isLoading) {
    return (
      <Screen hasHeader style={[styles.page, styles.loading]} footer={<Placeholder height={50} />}>
        {SECTION_HEIGHTS.map((height, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the placeholders never change
          <Placeholder key={index} height={height} />
        ))}
      </Screen>
    );
  }
  return (
    <Screen
      hasHeader
      scrollRef={scrollRef}
      style={styles.page}
      footer={
        !hasUserFailed && (
          <StickyInvestNowButton isApproved={isApproved} invite={() => setOpenLayer('invite')} />
        )
      }
    >
      <Tabs
        type="UnderlineTab"
        size="lg"
        tabs={TABS}
        activeTab={tab}
        onTabPress={(value) => setTab(String(value))}
      />
      {hasUserFailed ? (
        <FailedView title="We could not load your account" onRetry={reloadUser} />
      ) : tab === 'referral' ? (
        <ReferSection isApproved={isApproved} showDashboard={() => setOpenLayer('dashboard')} />
      ) : (
        <RewardsSection isApproved={isApproved} rewards={rewards} />
      )}
      <CustomerReviews />
      <FaqComponent
        isGeneral
        screen="referralScreen"
        productType="unlistedEquities"
        faqs={faqs}
        setSection={goToTab}
      />
      <ReferralDashboardModal
        isOpen={openLayer === 'dashboard'}
        referrals={referrals}
        onClose={closeLayer}
      />
      <ReferNowModal
        isOpen={openLayer === 'invite'}
        referrals={referrals}
        name={name}
        onClose={closeLayer}
      />
    </Screen>
  );
}

interface ButtonProps {
  isApproved: boolean;
  invite(): void;
}

function StickyInvestNowButton({ isApproved, invite }: ButtonProps) {
  const navigation = useNavigation();
  return (
    <RegularButton
      size="M"
      width="100%"
      label={isApproved ? 'Refer a friend' : 'Start KYC'}
      onPress={isApproved ? invite : () => navigation.navigate('Profile')}
    />
  );
}

const Placeholder = ({ height }: { height: number }) => (
  <SkeletonLoader width="100%" height={height} borderRadius={Radius.M} />
);

const styles = StyleSheet.create({
  page: { gap: Space.S9, paddingHorizontal: Space.S7, paddingBottom: Space.S9 },
  loading: { paddingTop: Space.S7 },
});

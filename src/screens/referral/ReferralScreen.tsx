import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { FaqComponent } from '@/components/common/faq/FaqComponent';
import type { PageScrollHandle } from '@/components/common/lists/PageScroll';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Screen } from '@/components/common/Screen';
import { Tabs } from '@/components/common/tabs/Tabs';
import { useIsCovered } from '@/hooks/useIsCovered';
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

/** The general referral programme. Only users whose KYC is approved can refer friends. */
export function ReferralScreen() {
  const { name, isApproved, isLoading, referrals, rewards, popular, faqs } = useReferralData();
  const [tab, setTab] = useState('referral');
  const [openLayer, setOpenLayer] = useState<'invite' | 'dashboard'>();
  const scrollRef = useRef<PageScrollHandle>(null);
  // A link or a notification can open another screen while a layer is open.
  const isCovered = useIsCovered();
  const closeLayer = () => setOpenLayer(undefined);

  /** For links far below the tabs. */
  const goToTab = (section: string) => {
    setTab(section);
    scrollRef.current?.scrollTo({ y: 0, animated: true });
  };

  return (
    <Screen
      hasHeader
      scrollRef={scrollRef}
      style={styles.page}
      footer={
        isLoading ? (
          <Placeholder height={50} />
        ) : (
          <StickyInvestNowButton isApproved={isApproved} invite={() => setOpenLayer('invite')} />
        )
      }
    >
      {isLoading ? (
        <Placeholder height={100} />
      ) : (
        <Tabs
          type="UnderlineTab"
          size="lg"
          tabs={TABS}
          activeTab={tab}
          onTabPress={(value) => setTab(String(value))}
        />
      )}
      {tab === 'referral' ? (
        <ReferSection
          isApproved={isApproved}
          isLoading={isLoading}
          showDashboard={() => setOpenLayer('dashboard')}
        />
      ) : (
        <RewardsSection isApproved={isApproved} rewards={rewards} popular={popular} />
      )}
      {isLoading ? <Placeholder height={200} /> : <CustomerReviews />}
      {isLoading ? (
        <Placeholder height={400} />
      ) : (
        <FaqComponent
          isGeneral
          screen="referralScreen"
          productType="unlistedEquities"
          faqs={faqs}
          setSection={goToTab}
        />
      )}
      <ReferralDashboardModal
        isOpen={!isCovered && openLayer === 'dashboard'}
        referrals={referrals}
        onClose={closeLayer}
      />
      <ReferNowModal
        isOpen={!isCovered && openLayer === 'invite'}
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
});

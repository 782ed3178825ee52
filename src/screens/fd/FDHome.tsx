import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenHeaderComponent } from '@/components/common/headers/ScreenHeaderComponent';
import type { PageScrollHandle } from '@/components/common/lists/PageScroll';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Footer } from '@/components/common/text/Footer';
import { selectFdFaq, selectFdList, selectLoadingState } from '@/store/fd';
import { useAppSelector } from '@/store/store';
import { Text } from '@/theme/typography';
import { BenefitsSection } from './tab/BenefitsSection';
import { ExpertConsultationCard } from './tab/ExpertConsultationCard';
import { FAQSection } from './tab/FAQSection';
import { FDBarGraph } from './tab/FDBarGraph';
import { FDComparison } from './tab/FDComparison';
import { FDVideoCard } from './tab/FDVideoCard';
import { FdOpportunities } from './tab/FdOpportunities';
import { PriorityBanner } from './tab/PriorityBanner';
import { SafetySection } from './tab/SafetySection';
import { styles as shared } from './tab/styles';
import { TaxSavingFDCard } from './tab/TaxSavingFDCard';
import { TestimonialComponent } from './tab/TestimonialComponent';
import { TrustCardComponent } from './tab/TrustCardComponent';

interface Props {
  /** The user's KYC record; null until loaded. */
  thirdPartyData: { name?: string | null } | null;
  /** The parent scroll view. */
  scrollViewRef: RefObject<PageScrollHandle | null>;
}

/** The fixed deposits tab. The parent is responsible for fetching the lists. */
export function FDHome({ thirdPartyData, scrollViewRef }: Props) {
  const fdList = useAppSelector(selectFdList);
  const fdFaq = useAppSelector(selectFdFaq);
  const fdLoader = useAppSelector(
    (state) =>
      selectLoadingState(state, 'fdList') === 'loading' ||
      selectLoadingState(state, 'fdFaq') === 'loading',
  );

  return (
    <View style={shared.container}>
      {fdLoader ? (
        <>
          <SkeletonLoader width="95%" height={40} borderRadius={8} alignSelf="center" />
          <SkeletonLoader width="95%" height={350} borderRadius={8} alignSelf="center" />
          <SkeletonLoader width="50%" height={40} borderRadius={8} alignSelf="center" />
        </>
      ) : (
        <>
          <ScreenHeaderComponent screen="fd" thirdPartyData={thirdPartyData} />
          <PriorityBanner />
          <View style={styles.headline}>
            <Text style={shared.title}>{'Explore High-Return,\nLow-Risk FDs'}</Text>
            <Text style={[shared.bodyText, styles.invitation]}>
              Start investing with just ₹5,000
            </Text>
          </View>
        </>
      )}
      <View style={shared.contentContainer}>
        <FdOpportunities fdLoader={fdLoader} fdDetails={fdList} />
        <TaxSavingFDCard fdLoader={fdLoader} source="fd" />
        <FDComparison fdLoader={fdLoader} />
        <BenefitsSection fdLoader={fdLoader} />
        <SafetySection fdLoader={fdLoader} />
        <TestimonialComponent />
        <FDBarGraph fdLoader={fdLoader} />
        <ExpertConsultationCard fdLoader={fdLoader} />
        <FDVideoCard fdLoader={fdLoader} />
        <FAQSection fdLoader={fdLoader} faqData={fdFaq} />
      </View>
      <View>
        <TrustCardComponent fdLoader={fdLoader} />
        {fdLoader ? (
          <SkeletonLoader width="100%" height={200} />
        ) : (
          <Footer mode="fd" scrollViewRef={scrollViewRef} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  headline: { gap: 8 },
  invitation: { textAlign: 'center' },
});

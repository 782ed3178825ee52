/*
 * Puts the whole fixed deposit page together, in order, for both designs. The deposits and their
 * loading status come from the store, while the design, the loading flag, the user's record, the
 * questions and the footer come from the caller. The two shared props are spread into the
 * sections, which then draw their own skeletons; only the header, banner and headline have their
 * placeholders here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FaqSectionRecord } from '@/api/FAQService';
import { ScreenHeaderComponent } from '@/components/common/headers/ScreenHeaderComponent';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { FailedView } from '@/components/common/StateViews';
import { selectFdList, selectLoadingState } from '@/store/fd';
import { useAppSelector } from '@/store/store';
import { Radius, Space } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { BenefitsSection } from './BenefitsSection';
import type { FdSectionProps } from './design';
import { ExpertConsultationCard } from './ExpertConsultationCard';
import { FAQSection } from './FAQSection';
import { FDBarGraph } from './FDBarGraph';
import { FDComparison } from './FDComparison';
import { FDVideoCard } from './FDVideoCard';
import { FdOpportunities } from './FdOpportunities';
import { PriorityBanner } from './PriorityBanner';
import { SafetySection } from './SafetySection';
import { styles as shared } from './styles';
import { TaxSavingFDCard } from './TaxSavingFDCard';
import { TestimonialComponent } from './TestimonialComponent';
import { TrustCardComponent } from './TrustCardComponent';

/**
 * The inherited props are the ones the sections share. Those declared below are for one place
 * each, and FdSections takes them out before it spreads the rest.
 */
export interface FdSectionsProps extends FdSectionProps {
  /** The user's KYC record; null until loaded. */
  thirdPartyData: { name?: string | null } | null;
  /**
   * May be left out: FAQSection then falls back to an empty list and draws nothing.
   */
  faqData?: FaqSectionRecord[];
  /** Loads the deposits again, and what else may have failed. */
  reload(): void;
  /**
   * Stands directly under the trust card, in the same View, so the gap that contentContainer may
   * set between sections does not come between them.
   */
  footer: ReactNode;
}

/** All about fixed deposits, from the offers to the disclaimer. */
export function FdSections({
  thirdPartyData,
  faqData,
  reload,
  footer,
  ...section
}: FdSectionsProps) {
  // Also tells whether a failed load leaves anything to show, see below.
  const deposits = useAppSelector(selectFdList);
  // A failure alone does not bring up the error view. It also takes an empty list and fdLoader
  // being off: if a reload fails while 5 deposits are in the store, those 5 stay on screen, and
  // during a retry the skeletons show instead of the error.
  const hasFailed = useAppSelector((state) => selectLoadingState(state, 'fdList') === 'failed');
  // The rest object holds what was not taken out above, so a prop added to FdSectionProps reaches
  // the sections without a change here. A prop added to FdSectionsProps has to be destructured by
  // name, or it would be spread into them too.
  const { design, fdLoader } = section;
  // Besides alignment, this decides the margins around the consultation card. PageCard sets none
  // of its own and gets them from the View around it; TabCard brings its own, and a second set
  // would make it too narrow.
  const isTab = design === 'tab';
  return (
    <View style={shared.contentContainer}>
      {fdLoader ? (
        <>
          <SkeletonLoader width="95%" height={40} borderRadius={Radius.M} alignSelf="center" />
          <SkeletonLoader width="95%" height={350} borderRadius={Radius.M} alignSelf="center" />
          <View style={shared.margins}>
            <SkeletonLoader
              width="50%"
              height={40}
              borderRadius={Radius.M}
              alignSelf={isTab ? 'center' : 'flex-start'}
            />
          </View>
        </>
      ) : (
        <>
          <ScreenHeaderComponent screen="fd" thirdPartyData={thirdPartyData} />
          <PriorityBanner />
          <View style={[shared.margins, styles.headline, isTab && styles.centred]}>
            <Text role="heading" defaultStyle={shared.title} style={!isTab && styles.left}>
              {'Explore High-Return,\nLow-Risk FDs'}
            </Text>
            <Text defaultStyle={shared.bodyText}>Start investing with just ₹5,000</Text>
          </View>
        </>
      )}
      {hasFailed && deposits.length === 0 && !fdLoader ? (
        <FailedView title="We could not load the deposits" onRetry={reload} />
      ) : (
        <FdOpportunities {...section} fdDetails={deposits} />
      )}
      <TaxSavingFDCard {...section} source="fd" />
      <FDComparison {...section} />
      <BenefitsSection {...section} />
      <SafetySection {...section} />
      <TestimonialComponent {...section} />
      <FDBarGraph {...section} />
      <View style={!isTab && shared.margins}>
        <ExpertConsultationCard {...section} />
      </View>
      <FDVideoCard {...section} />
      <FAQSection {...section} faqData={faqData} />
      <View>
        <TrustCardComponent {...section} />
        {footer}
      </View>
    </View>
  );
}

/**
 * Used only on a page, where left overrides the alignment that shared.title may bring; on the tab,
 * centred places both lines of the headline in the middle.
 */
const styles = StyleSheet.create({
  headline: { gap: Space.S5 },
  centred: { alignItems: 'center' },
  left: { textAlign: 'left' },
});

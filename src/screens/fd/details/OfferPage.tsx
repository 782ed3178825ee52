/*
 * Builds the page of one offer from three separate requests: the offer, its questions and the
 * user's transactions. The offer alone decides which form the page takes: sections while it loads
 * or once it is there, otherwise a message in their place. Pressing the bar runs `investNow`,
 * which also gets the transactions' reload, so that a new booking can show up on the page.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { FaqComponent } from '@/components/common/faq/FaqComponent';
import { Header } from '@/components/common/headers/Header';
import { PageScroll } from '@/components/common/lists/PageScroll';
import { Screen } from '@/components/common/Screen';
import { EmptyView, FailedView } from '@/components/common/StateViews';
import { FdRecentTransactions } from '@/components/fd/FdRecentTransactions';
import { useAction } from '@/hooks/useAction';
import { useRequest } from '@/hooks/useRequest';
import { Space } from '@/theme/tokens';
import { ExpertConsultationCard } from '../sections/ExpertConsultationCard';
import { TestimonialComponent } from '../sections/TestimonialComponent';
import { AboutFDSection } from './AboutFDSection';
import { Disclaimer } from './Disclaimer';
import { FdNameCard } from './FdNameCard';
import { HighlightsCard } from './HighlightsCard';
import { InvestBar } from './InvestBar';
import { investNow } from './investNow';
import { getFaqs, getOffer, getTransactions } from './offerRequests';
import { TenuresTable } from './TenuresTable';

export function OfferPage({ assetCode }: { assetCode: string }) {
  const navigation = useNavigation();
  // Errors of the questions and the transactions are not read here, so a failure of either does
  // not replace the page.
  const faqs = useRequest(getFaqs, [assetCode]);
  const { data, error, isLoading, reload } = useRequest(getOffer, [assetCode]);
  const transactions = useRequest(getTransactions, [assetCode]);
  const [invest] = useAction(investNow);
  // The retry button repeats all three requests, as the questions and transactions may have failed
  // along with the offer.
  const reloadAll = () => {
    reload();
    faqs.reload();
    transactions.reload();
  };
  // True once loading has ended without an offer. `error` then tells a failed request, which can
  // be retried, from an unknown code, for which `getOffer` resolves to undefined. An offer that is
  // already there keeps the page up.
  const isMissing = !data && !isLoading;
  // While it is loading, each section shows its empty form.
  const offer = data ?? {};

  // The bar is present while the offer loads. A press at that point passes an empty object, which
  // has no link, so `investNow` stops at `showNotBookable`.
  return (
    <Screen
      scrolls={false}
      footer={!isMissing && <InvestBar onPress={() => invest(offer, transactions.reload)} />}
      footerStyle={styles.footer}
    >
      <Header
        type="generic"
        showNavLeft
        navLeftIcon="arrow-narrow-left"
        navLeftCallback={navigation.goBack}
        title="Fixed Deposits"
      />
      {isMissing && error && <FailedView onRetry={reloadAll} />}
      {isMissing && !error && <EmptyView title="We could not find this deposit" />}
      {!isMissing && (
        <PageScroll
          nestedScrollEnabled
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.page}
        >
          <View style={styles.sections}>
            <FdNameCard offer={offer} />
            <TenuresTable offer={offer} />
            <AboutFDSection offer={offer} />
            <HighlightsCard offer={offer} />
          </View>
          <FdRecentTransactions transactions={transactions.data ?? []} />
          <TestimonialComponent design="page" fdLoader={false} />
          <View style={styles.sections}>
            <ExpertConsultationCard design="page" fdLoader={false} />
            <FaqComponent faqs={faqs.data} productType={data?.productType ?? 'fd'} />
            <Disclaimer />
          </View>
        </PageScroll>
      )}
    </Screen>
  );
}

/**
 * The side padding sits on the two groups of sections and not on the page, so that the
 * transactions and testimonials between them are not inset by it. The footer's padding is zero to
 * let the bar fill it.
 */
const styles = StyleSheet.create({
  page: { gap: Space.S9, paddingBottom: Space.S9 },
  sections: { gap: Space.S9, paddingHorizontal: Space.S7 },
  footer: { paddingHorizontal: 0, paddingVertical: 0 },
});

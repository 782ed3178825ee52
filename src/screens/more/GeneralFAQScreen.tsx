import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FaqComponent } from '@/components/common/faq/FaqComponent';
import { Screen } from '@/components/common/Screen';
import { EmptyView, FailedView, LoadingView } from '@/components/common/StateViews';
import { Tabs } from '@/components/common/tabs/Tabs';
import { useRequest } from '@/hooks/useRequest';
import type { RouteOf } from '@/services/routeParams';
import { Space } from '@/theme/tokens';
import { FAQ_TABS, fetchGeneralFaqs } from './generalFaqs';

/** FAQs by product type, all fetched when the screen opens. */
export function GeneralFAQScreen() {
  const { params } = useRoute<RouteOf<'GeneralFAQScreen'>>();
  const [product, setProduct] = useState<string | number>(
    params?.productType ?? 'unlistedEquities',
  );
  const { data, isLoading, reload } = useRequest(fetchGeneralFaqs);
  const faqs = data?.get(String(product));

  return (
    <Screen hasHeader scrolls={false}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <Tabs
          type="UnderlineTab"
          size="lg"
          tabs={FAQ_TABS}
          activeTab={product}
          onTabPress={setProduct}
        />
        {!faqs && isLoading && <LoadingView />}
        {faqs === null && !isLoading && <FailedView onRetry={reload} />}
        {faqs?.length === 0 && <EmptyView title="There are no questions here yet" />}
        {faqs && (
          <View style={product !== 'unlistedEquities' && styles.margins}>
            <FaqComponent key={product} isGeneral productType={String(product)} faqs={faqs} />
          </View>
        )}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: Space.S9 },
  margins: { paddingHorizontal: Space.S7 },
});

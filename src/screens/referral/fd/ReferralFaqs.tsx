/*
 * Loads the questions about the referral programme and lists them by section. The block renders
 * nothing as long as there are no sections, so it shows neither a loading state nor an error.
 */
import { StyleSheet, View } from 'react-native';
import { FdService } from '@/api/FdService';
import { FaqSection } from '@/components/common/faq/FaqSection';
import { useRequest } from '@/hooks/useRequest';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';

/**
 * Defined outside the component, so `useRequest` gets the same function on each render. An answer
 * without data yields undefined, which the component turns into an empty list.
 */
const fetchFaqs = async () => (await FdService.getReferralFaq()).data.data?.questions;

export function ReferralFaqs() {
  const { data: faqs = [] } = useRequest(fetchFaqs);
  if (faqs.length === 0) return null;
  return (
    <View style={styles.faqs}>
      <Text role="heading" defaultStyle={TextStyles.Title['2XS']}>
        Frequently Asked Questions
      </Text>
      <View>
        {faqs.map(({ section = '--', content = [] }, index) => (
          <FaqSection
            // biome-ignore lint/suspicious/noArrayIndexKey: sections never change their order
            key={index}
            section={section}
            faqs={content.map(({ ques, ans }) => ({ question: ques, answer: ans || MISSING }))}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ faqs: { gap: Space.S5 } });

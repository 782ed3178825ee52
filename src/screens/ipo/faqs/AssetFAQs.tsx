/*
 * Shows the FAQs of one asset as a card with a section for each group of questions. `faqSections`
 * picks the content from the asset code and the issue data, and this component only lays it out.
 * Section titles serve as React keys, so they must differ within one list.
 */
import { StyleSheet, View } from 'react-native';
import { SectionCard } from '@/components/bonds/SectionCard';
import { FaqSection } from '@/components/common/faq/FaqSection';
import { AppStyles } from '@/theme/appStyles';
import { TextComponent } from '@/theme/TextComponent';
import type { IssueData } from './content/ipo';
import { faqSections } from './faqSections';

interface Props {
  assetCode: string;
  data?: IssueData;
}

export function AssetFAQs({ assetCode, data }: Props) {
  return (
    <SectionCard>
      <TextComponent role="heading" style={[AppStyles.heading1, styles.heading]}>
        Frequently Asked Questions
      </TextComponent>
      <View>
        {faqSections(assetCode, data).map(({ section, faqs }) => (
          <FaqSection key={section} section={section} faqs={faqs} />
        ))}
      </View>
    </SectionCard>
  );
}

const styles = StyleSheet.create({ heading: { textAlign: 'center' } });

/*
 * Lists the frequently asked questions as two levels of collapsible rows: a section opens to its
 * questions, and a question opens to its answer. FAQSection shows the first few sections and holds
 * the state of the button that reveals the rest. The data flows down from there through FAQItem to
 * FAQQuestion, and neither of these reports anything back.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FaqSectionRecord } from '@/api/FAQService';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Collapsible } from '@/components/common/Collapsible';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import type { FdDesign, FdSectionProps } from './design';
import { SectionSkeleton } from './SectionSkeleton';
import { styles as shared } from './styles';

/**
 * Also the threshold for the button: with 3 sections they are simply shown, with 4 the list starts
 * with 3 and the button appears.
 */
const INITIAL_SECTION_COUNT = 3;

interface Props extends FdSectionProps {
  faqData?: FaqSectionRecord[];
}

export function FAQSection({ design, fdLoader, faqData = [] }: Props) {
  // Declared before both early returns, as the order of hooks requires. The choice survives a
  // reload as long as the component stays mounted, since the skeleton replaces only its output.
  const [isExpanded, setIsExpanded] = useState(false);
  if (fdLoader) {
    return <SectionSkeleton design={design} height={80} />;
  }
  // Covers an empty list as well as one that was left out, which the default turns into an empty
  // list. The heading goes too, so no title stands above nothing.
  if (faqData.length === 0) return null;

  return (
    <View style={[shared.margins, styles.section]}>
      <Text role="heading" defaultStyle={shared.title}>
        Frequently Asked Questions
      </Text>
      <View>
        {faqData
          .slice(0, isExpanded ? undefined : INITIAL_SECTION_COUNT)
          .map(({ section, content }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the sections keep their order
            <FAQItem key={index} section={section} questions={content} />
          ))}
      </View>
      {faqData.length > INITIAL_SECTION_COUNT && (
        <RegularButton
          size="M"
          style="secondary"
          width="100%"
          {...toggleTexts(design, isExpanded)}
          onPress={() => setIsExpanded(!isExpanded)}
        />
      )}
    </View>
  );
}

/**
 * The result is spread into the button, so its keys have to be prop names of RegularButton. The
 * tab returns no trailIcon and its button therefore has none; on a page the chevron points the way
 * the list will move.
 */
function toggleTexts(design: FdDesign, isExpanded: boolean) {
  if (design === 'tab') return { label: isExpanded ? 'Show less' : 'Show more' };
  return isExpanded
    ? { label: 'Hide', trailIcon: 'chevron-up' }
    : { label: 'See all FAQs', trailIcon: 'chevron-down' };
}

interface ItemProps {
  section?: string;
  questions?: FaqSectionRecord['content'];
}

/**
 * The default title '--' applies only when section is undefined; an empty string would be shown as
 * it is. Without questions the row still appears and opens to an empty body.
 */
export function FAQItem({ section = '--', questions }: ItemProps) {
  const { theme } = useTheme();
  return (
    <Collapsible
      title={section}
      style={[styles.item, { borderBottomColor: Color.Stroke.default[theme] }]}
    >
      <View>
        {questions?.map(({ ques, ans }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: as above
          <FAQQuestion key={index} question={ques} answer={ans} />
        ))}
      </View>
    </Collapsible>
  );
}

/**
 * The title is a function here, not a string as in FAQItem, so that the question can bring its own
 * smaller text style.
 */
export function FAQQuestion({ question, answer }: { question: string; answer?: string }) {
  return (
    <Collapsible
      title={() => <Text defaultStyle={TextStyles.Compact.Semibold.S}>{question}</Text>}
      style={styles.question}
    >
      <Text defaultStyle={shared.bodyText} color="mid">
        {answer}
      </Text>
    </Collapsible>
  );
}

/**
 * The line under a section gets its colour on render from the theme; only its width is fixed here.
 * The left padding sets questions in from their section title.
 */
const styles = StyleSheet.create({
  section: { gap: Space.S7 },
  item: { borderBottomWidth: 1 },
  question: { paddingLeft: Space.S6 },
});

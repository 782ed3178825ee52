/*
 * Lists questions and answers that fold on two levels: sections open to show questions, and
 * questions open to show their answer. Both levels are built on the same folding component, and
 * each instance keeps its own open state, so several can be open at once. The outermost component
 * limits how many sections are listed until the reader asks for more. Nothing is drawn if there
 * are no sections.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { FaqSectionRecord } from '@/api/FAQService';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Svg } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import { GlobalColors } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { styles as shared } from './styles';

/**
 * With 5 sections, 3 are listed until "Show more" lists all 5. With 3 or fewer, there is no
 * button.
 */
const INITIAL_SECTION_COUNT = 3;

interface Props {
  fdLoader: boolean;
  faqData?: FaqSectionRecord[];
}

export function FAQSection({ fdLoader, faqData = [] }: Props) {
  const [isExpanded, setIsExpanded] = useState(false);
  if (fdLoader) {
    return <SkeletonLoader width="90%" height={80} borderRadius={8} alignSelf="center" />;
  }
  // Comes after the loading check, so missing data shows the placeholder while loading and removes
  // the section only afterwards.
  if (faqData.length === 0) return null;

  return (
    <View style={[shared.margins, styles.section]}>
      <Text style={shared.title}>Frequently Asked Questions</Text>
      <View>
        {faqData
          .slice(0, isExpanded ? undefined : INITIAL_SECTION_COUNT)
          .map(({ section, content }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the sections keep their order
            <FAQItem key={index} section={section} questions={content} />
          ))}
      </View>
      {faqData.length > INITIAL_SECTION_COUNT && (
        <Touchable onPress={() => setIsExpanded(!isExpanded)} style={styles.more}>
          <Text style={shared.boldText}>{isExpanded ? 'Show less' : 'Show more'}</Text>
        </Touchable>
      )}
    </View>
  );
}

interface ItemProps {
  section?: string;
  questions?: FaqSectionRecord['content'];
}

/**
 * A section without a name is titled "--", and one without questions opens to nothing. A missing
 * answer becomes an empty text.
 */
function FAQItem({ section = '--', questions }: ItemProps) {
  return (
    <Collapsible title={section} titleStyle={shared.boldText} style={styles.item}>
      {questions?.map(({ ques, ans = '' }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: as above
        <FAQQuestion key={index} question={ques} answer={ans} />
      ))}
    </Collapsible>
  );
}

function FAQQuestion({ question, answer }: { question: string; answer: string }) {
  return (
    <Collapsible
      title={question}
      titleStyle={[shared.bodyText, styles.bold]}
      style={styles.question}
    >
      <Text style={[shared.bodyText, styles.answer]}>{answer}</Text>
    </Collapsible>
  );
}

interface CollapsibleProps {
  title: string;
  titleStyle: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The children are mounted only while open. Closing a section therefore discards the state of the
 * questions inside it, and they are all closed when it opens again. The same happens to sections
 * that "Show less" removes from the list.
 */
function Collapsible({ title, titleStyle, style, children }: CollapsibleProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={style}>
      <Touchable
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={[shared.row, styles.header]}
      >
        <Text style={[titleStyle, styles.title]}>{title}</Text>
        <Svg icon={isOpen ? 'chevron-up' : 'chevron-down'} size={30} />
      </Touchable>
      {isOpen && children}
    </View>
  );
}

/**
 * `title` takes the width left by the chevron, which keeps the chevron at the right edge and lets
 * long questions wrap. `question` is indented to set it apart from the section it belongs to.
 */
const styles = StyleSheet.create({
  section: { gap: 16 },
  more: {
    alignItems: 'center',
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: GlobalColors.strokeLight,
    borderRadius: 100,
  },
  item: { borderBottomWidth: 1, borderBottomColor: GlobalColors.strokeDefault },
  header: { gap: 8, paddingVertical: 12 },
  title: { flex: 1 },
  question: { paddingLeft: 12 },
  bold: { fontWeight: '600' },
  answer: { paddingBottom: 16, color: GlobalColors['slate-gray'][500] },
});

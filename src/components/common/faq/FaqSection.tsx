/*
 * Shows bundled FAQs as two nested levels of rows that open on a press. Each level keeps its own
 * open state, so several sections and questions can be open at once. Content is mounted only while
 * its row is open, which is why closing a section discards the state of its questions.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Icon } from '../Icon';
import { Touchable } from '../Touchable';
import { FaqAnswer } from './FaqAnswer';

/**
 * Fixed to the light theme's colour, like the icons here, so it doesn't follow a theme change.
 */
export const ANSWER_STYLE: TextStyle = {
  ...TextStyles.Paragraph.Regular.XS,
  color: Color.Text.mid.LIGHT,
};

/** A question that ships with the app. */
export interface AssetFaqEntry {
  /**
   * Also the React key within its section, so two entries of one section must not share the same
   * question.
   */
  question: string;
  /** Plain text, or an element with links, a picture or a table. */
  answer: ReactNode;
}

export interface AssetFaqSection {
  section: string;
  faqs: readonly AssetFaqEntry[];
}

/** Closing it also closes its questions. */
export function FaqSection({ section, faqs }: AssetFaqSection) {
  const [isOpen, setIsOpen] = useState(false);
  // Drops entries without a question or an answer before they are numbered. If the first of three
  // has an empty answer, the second gets index 0 and is drawn without a line above it.
  const entries = faqs.filter(({ question, answer }) => question && answer);
  return (
    <View style={styles.section}>
      <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.row}>
        <Text defaultStyle={TextStyles.Compact.Semibold.S} style={styles.text}>
          {section}
        </Text>
        <Icon name={isOpen ? 'chevron-down' : 'chevron-right'} size={24} color={ICON} />
      </Touchable>
      {isOpen &&
        entries.map((entry, index) => <FaqItem key={entry.question} index={index} {...entry} />)}
    </View>
  );
}

/**
 * `index` serves only to draw the dividing line above every item but the first. A string answer
 * gets the standard style, while an element is shown as it is and must bring its own.
 */
export function FaqItem({ index, question, answer }: AssetFaqEntry & { index: number }) {
  const [isOpen, setIsOpen] = useState(false);
  const icon = isOpen ? 'chevron-down-circle-outline' : 'chevron-right-circle-outline';
  return (
    <View style={index > 0 && styles.laterItem}>
      <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.row}>
        <Text defaultStyle={TextStyles.Compact.Medium.S} style={[styles.text, styles.question]}>
          {question}
        </Text>
        <View style={styles.icon}>
          <Icon name={icon} size={18} color={ICON} />
        </View>
      </Touchable>
      {isOpen && (
        <View style={styles.answer}>
          {typeof answer === 'string' ? <FaqAnswer answer={answer} style={ANSWER_STYLE} /> : answer}
        </View>
      )}
    </View>
  );
}

const ICON = Color.Icon.mid.LIGHT;
const LINE = '#D9D9D9';

const styles = StyleSheet.create({
  section: { borderBottomWidth: 1, borderColor: LINE },
  laterItem: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: LINE },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S6, paddingVertical: Space.S6 },
  text: { flex: 1 },
  question: { fontSize: 13 },
  icon: { width: 24, alignItems: 'center' },
  answer: { paddingBottom: Space.S6 },
});

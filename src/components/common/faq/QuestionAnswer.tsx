import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { LinkText } from '../text/LinkText';
import { AccordionRow } from './AccordionRow';
import { answerText } from './answerText';

export interface QuestionOptions {
  /** Adds dividers between questions. */
  isReferral: boolean;
  /** Share pages have no horizontal padding, so the questions add their own. */
  isShares: boolean;
  setSection?(name: string): void;
}

interface Props extends QuestionOptions {
  question: string;
  answer?: string;
}

export function QuestionAnswer({ question, answer, isReferral, isShares, setSection }: Props) {
  const { theme } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <AccordionRow
        text={question}
        isInset={isShares}
        isOpen={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && <Answer answer={answer} isShares={isShares} setSection={setSection} />}
      {isReferral && (
        <View style={[styles.divider, { backgroundColor: Color.Stroke.default[theme] }]} />
      )}
    </View>
  );
}

/** The leading space is underlined too, so it is non-breaking: it must not end a line. */
const REFER_TAB = '\u00a0Refer Tab ';

type AnswerProps = Pick<Props, 'answer' | 'isShares' | 'setSection'>;

/** An answer that mentions the referral programme is replaced by a link to the Refer tab. */
function Answer({ answer = '', isShares, setSection }: AnswerProps) {
  const { theme } = useTheme();
  const defaultStyle = TextStyles.Paragraph.Regular[isShares ? 'S' : 'XS'];
  const style = [styles.answer, isShares && styles.inset, { color: Color.Text.mid[theme] }];

  if (answer.includes('referral program')) {
    return (
      <Text defaultStyle={defaultStyle} style={style}>
        Yes, we do have a referral program. Please visit the{' '}
        <LinkText
          role={setSection && 'link'}
          onPress={setSection && (() => setSection('referral'))}
          style={styles.link}
        >
          {REFER_TAB}
        </LinkText>
        to know more about the program
      </Text>
    );
  }
  const text = answerText(answer);
  if (text === '') return null;
  return (
    <Text defaultStyle={defaultStyle} style={style}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: Space.S7 },
  answer: { paddingBottom: Space.S6 },
  divider: { alignSelf: 'center', width: '90%', height: 1 },
  link: { color: 'blue' },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { LinkText } from '../text/LinkText';
import { answerText } from './answerText';
import { FoldingRow } from './FoldingRow';

export interface QuestionLook {
  /** Lines part the questions there. */
  isReferral: boolean;
  /** The pages of shares leave the margins to their questions. */
  isShares: boolean;
  setSection?(name: string): void;
}

interface Props extends QuestionLook {
  question: string;
  answer?: string;
}

export function QuestionAnswer({ question, answer, isReferral, isShares, setSection }: Props) {
  const { theme } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <FoldingRow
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

/** The first blank is underlined too: it must not end a line. */
const REFER_TAB = '\u00a0Refer Tab ';

type AnswerProps = Pick<Props, 'answer' | 'isShares' | 'setSection'>;

/** Whatever an answer says of the referral programme, its own page says it better. */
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

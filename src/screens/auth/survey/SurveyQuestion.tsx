/*
 * Draws one survey question and its answers as a wrapping row of pills. It keeps no selection:
 * `checked` comes in with the question, a press reports the answer's text, and the parent passes
 * back an updated question. `multiselect` changes just the accessibility roles here, while the
 * rule that clears the other answers is in `choose`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import type { Question } from './survey';

interface Props {
  question: Question;
  /**
   * The text is also what identifies an answer, here as the key and in `choose`, so it has to be
   * unique within a question.
   */
  onPress(val: string): void;
}

/** A question with its answers as pills. */
export function SurveyQuestion({ question: { question, multiselect, answers }, onPress }: Props) {
  const { theme } = useTheme();
  const idle = { borderColor: Color.Stroke.default[theme] };

  return (
    <View style={styles.question}>
      <Text defaultStyle={TextStyles.Compact.Regular.S} color="dim">
        {question}
      </Text>
      <View role={multiselect ? 'group' : 'radiogroup'} aria-label={question} style={styles.pills}>
        {answers.map(({ val, checked }) => (
          <Pressable
            key={val}
            role={multiselect ? 'checkbox' : 'radio'}
            aria-checked={checked}
            onPress={() => onPress(val)}
            style={[styles.pill, checked ? styles.chosen : idle]}
          >
            <Text defaultStyle={TextStyles.Paragraph.Medium.S}>{val}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

/**
 * `chosen` colours the border like the background instead of removing it, so a pill keeps its size
 * when it is selected.
 */
const styles = StyleSheet.create({
  question: { gap: Space.S5 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 5 },
  pill: {
    maxWidth: '100%',
    padding: Space.S7,
    borderWidth: 1,
    borderRadius: Radius.ROUND,
    backgroundColor: 'white',
  },
  chosen: { borderColor: GlobalColors.brandLight, backgroundColor: GlobalColors.brandLight },
});

/*
 * Shows the questions and answers that suit the debenture, grouped into sections. The grouping
 * comes from faqsOf, and each entry is turned into a question with a rendered answer. An answer
 * that carries a redirect becomes a link to another screen; the others are plain text.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { FaqAnswer } from '@/components/common/faq/FaqAnswer';
import { FaqSection } from '@/components/common/faq/FaqSection';
import { Touchable } from '@/components/common/Touchable';
import type { Reply } from '@/constants/faqs/types';
import { Color } from '@/theme/tokens';
import { TextStyles } from '@/theme/typography';
import { faqsOf } from '../../variant';
import { Band } from '../Band';

export function AssetFAQs({ asset }: { asset?: AssetRecord }) {
  return (
    <Band title="Frequently Asked Questions">
      <View style={styles.sections}>
        {Object.entries(faqsOf(asset)).map(([section, entries]) => (
          <FaqSection
            key={section}
            section={section}
            faqs={entries.map((entry) => ({
              question: entry.question,
              answer: <Answer reply={entry} />,
            }))}
          />
        ))}
      </View>
    </Band>
  );
}

function Answer({ reply: { answer, redirect, segment } }: { reply: Reply }) {
  const navigation = useNavigation();
  // A string answer has no styling of its own to mark it as a link, so it is underlined as a
  // whole. Other answers keep the normal style even when they redirect.
  const isPlainLink = redirect && typeof answer === 'string';
  const text = <FaqAnswer answer={answer} style={isPlainLink ? styles.link : styles.answer} />;
  if (!redirect) return text;

  // Referrals have a screen of their own; every other segment is a tab of the home screen.
  const open = () =>
    segment === 'refer'
      ? navigation.navigate('ReferralScreen', { segment: 'bonds' })
      : navigation.navigate('HomeScreen', { segment });
  // The whole answer is the press target, not just a phrase in it.
  return (
    <Touchable role="link" onPress={open}>
      {text}
    </Touchable>
  );
}

/**
 * Kept outside the style sheet so that link can spread it and differ by the underline alone.
 */
const answer = { ...TextStyles.Paragraph.Regular.XS, color: Color.Text.mid.LIGHT };

const styles = StyleSheet.create({
  sections: { borderTopWidth: 1, borderColor: '#D9D9D9' },
  answer,
  link: { ...answer, textDecorationLine: 'underline' },
});

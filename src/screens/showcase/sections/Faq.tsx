import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { FaqAnswer } from '@/components/common/faq/FaqAnswer';
import { FaqComponent } from '@/components/common/faq/FaqComponent';
import { CURRENT_PRICE_QUESTIONS } from '@/constants/faqs/currentPriceQuestions';
import { FAQs } from '@/constants/faqs/legacy/faqs';
import { ReferralFAQs } from '@/constants/faqs/legacy/referralFaqs';
import { MLD_FAQs, MLD_FAQs_LIVE } from '@/constants/faqs/mldFaqs';
import type { FaqSections } from '@/constants/faqs/types';
import { showToast } from '@/platform/toast';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';
import { Radius, Space } from '@/theme/tokens';
import { Case } from '../Case';

const TABLES: Readonly<Record<string, FaqSections>> = {
  Prices: { 'Current price': CURRENT_PRICE_QUESTIONS },
  Referral: { 'Referral of bonds': ReferralFAQs },
  'MLD, live': MLD_FAQs_LIVE,
  MLD: MLD_FAQs,
  General: Object.fromEntries(FAQs.map(({ question, answer }) => [question, answer])),
};

const QUESTIONS = [
  {
    section: 'Buying',
    content: [
      { ques: 'What do I need?', ans: 'A completed KYC with <b>PAN</b> and bank account.' },
      { ques: 'And my friends?', ans: 'They can join our referral program.' },
    ],
  },
  { section: 'Selling', content: [{ ques: 'How do I sell?', ans: 'Write to our support team.' }] },
];

/** The FAQ components, plus every built-in FAQ table for proofreading. */
export default function Faq() {
  const [activeTable, setActiveTable] = useState('Prices');
  return (
    <>
      <Case name="FaqComponent: of a product, of deposits">
        <FaqComponent faqs={QUESTIONS} />
        <FaqComponent productType="fd" faqs={QUESTIONS} />
      </Case>
      <Case name="FaqComponent: on a page of its own, of shares there">
        <FaqComponent isGeneral faqs={QUESTIONS} />
        <FaqComponent isGeneral productType="unlistedEquities" faqs={QUESTIONS} />
      </Case>
      <Case name="FaqComponent: on the referral screen">
        <FaqComponent
          isGeneral
          screen="referralScreen"
          faqs={QUESTIONS}
          setSection={(name) => showToast('success', name)}
        />
      </Case>
      <Case name="Looks of an answer" style={styles.paper}>
        <FaqAnswer answer={'Plain text,\nin the size of the caller'} style={styles.answer} />
        <FaqAnswer
          style={styles.answer}
          answer={{
            color: 'gray',
            runs: [
              'On gray: ',
              { text: 'bold', variant: 'bold' },
              ', ',
              { text: 'primary', variant: 'primary' },
            ],
          }}
        />
        <FaqAnswer
          style={styles.answer}
          answer={{
            color: 'secondary',
            runs: ['On secondary: ', { text: 'underlined', variant: 'underlined' }],
          }}
        />
        <FaqAnswer
          style={styles.answer}
          answer={{
            runs: [
              'With a link: ',
              {
                text: 'support@parvelmoney.example',
                variant: 'blue',
                url: 'mailto:support@parvelmoney.example',
              },
            ],
          }}
        />
      </Case>
      <View style={styles.choices}>
        {Object.keys(TABLES).map((name) => (
          <RegularButton
            key={name}
            size="S"
            label={name}
            style={name === activeTable ? 'primary' : 'secondary'}
            onPress={() => setActiveTable(name)}
          />
        ))}
      </View>
      {Object.entries(TABLES[activeTable] ?? {}).map(([title, entries]) => (
        <Case key={title} name={`${title} (${entries.length})`} style={styles.paper}>
          {entries.map(({ question, answer }) => (
            <View key={question} style={styles.entry}>
              <TextComponent style={styles.question}>{question}</TextComponent>
              <FaqAnswer answer={answer} style={styles.answer} />
            </View>
          ))}
        </Case>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  // The answers belong to older screens, which are white in either theme.
  paper: { padding: Space.S6, borderRadius: Radius.L, backgroundColor: legacyColors.background },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: Space.S4 },
  entry: { gap: Space.S3 },
  question: { fontSize: 13, fontWeight: '600' },
  answer: { fontSize: 12 },
});

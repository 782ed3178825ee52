import { useState } from 'react';
import { View } from 'react-native';
import type { FaqSectionRecord } from '@/api/FAQService';
import { AccordionRow } from './AccordionRow';
import { QuestionAnswer, type QuestionOptions } from './QuestionAnswer';

interface Props extends QuestionOptions {
  record: FaqSectionRecord;
  initiallyOpen: boolean;
}

/** On the referral screen, sections have no titles. */
export function Section({ record, initiallyOpen, ...options }: Props) {
  const [isOpen, setIsOpen] = useState(initiallyOpen);
  return (
    <View>
      {!options.isReferral && (
        <AccordionRow
          isTitle
          text={record.section ?? '--'}
          isInset={options.isShares}
          isOpen={isOpen}
          onPress={() => setIsOpen(!isOpen)}
        />
      )}
      {isOpen &&
        record.content?.map(({ ques, ans }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: questions never change their order
          <QuestionAnswer key={index} question={ques.trim()} answer={ans} {...options} />
        ))}
    </View>
  );
}

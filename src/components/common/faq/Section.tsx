import { useState } from 'react';
import { View } from 'react-native';
import type { FaqSectionRecord } from '@/api/FAQService';
import { FoldingRow } from './FoldingRow';
import { QuestionAnswer, type QuestionLook } from './QuestionAnswer';

interface Props extends QuestionLook {
  record: FaqSectionRecord;
  isOpenAtFirst: boolean;
}

/** On the referral screen, sections have no titles. */
export function Section({ record, isOpenAtFirst, ...options }: Props) {
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  return (
    <View>
      {!options.isReferral && (
        <FoldingRow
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

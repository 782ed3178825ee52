import { useState } from 'react';
import { View } from 'react-native';
import type { FaqSectionRecord } from '@/api/FAQService';
import { FoldingRow } from './FoldingRow';
import { QuestionAnswer, type QuestionLook } from './QuestionAnswer';

interface Props extends QuestionLook {
  record: FaqSectionRecord;
  isOpenAtFirst: boolean;
}

/** On the referral screen one section follows the other, without titles. */
export function Section({ record, isOpenAtFirst, ...look }: Props) {
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  return (
    <View>
      {!look.isReferral && (
        <FoldingRow
          isTitle
          text={record.section ?? '--'}
          isInset={look.isShares}
          isOpen={isOpen}
          onPress={() => setIsOpen(!isOpen)}
        />
      )}
      {isOpen &&
        record.content?.map(({ ques, ans }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: questions never change their order
          <QuestionAnswer key={place} question={ques.trim()} answer={ans} {...look} />
        ))}
    </View>
  );
}

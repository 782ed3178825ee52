import type { FaqSectionRecord } from '@/api/FAQService';
import { asPlainText } from '@/constants/faqs/sections/otherFaqs';
import type { FaqSections } from '@/constants/faqs/types';

/** The app's own FAQs in the form of the server's, which holds plain text only. */
export const faqRecords = (sections: FaqSections): FaqSectionRecord[] =>
  Object.entries(sections).map(([section, entries]) => ({
    section,
    content: entries.map(({ question, answer, answer1 }) => ({
      ques: question,
      ans: answer1 ?? (typeof answer === 'string' ? answer : asPlainText(answer.runs)),
    })),
  }));

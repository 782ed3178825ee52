import type { FaqSectionRecord } from '@/api/FAQService';
import { asPlainText } from '@/constants/faqs/sections/otherFaqs';
import type { FaqSections, Reply } from '@/constants/faqs/types';

/** In place of the answers that are links, which could not be pressed here. */
const WITHOUT_LINK = {
  refer: 'Yes. You earn a reward when a friend signs up through your referral link and invests.',
  portfolio: 'In your portfolio. This page also shows what you hold of this MLD, and your orders.',
};

function plainAnswer({ answer, answer1, segment }: Reply): string {
  if (segment) return WITHOUT_LINK[segment];
  return answer1 ?? (typeof answer === 'string' ? answer : asPlainText(answer.runs));
}

/** The app's own FAQs in the form of the server's, which holds plain text only. */
export const faqRecords = (sections: FaqSections): FaqSectionRecord[] =>
  Object.entries(sections).map(([section, entries]) => ({
    section,
    content: entries.map((entry) => ({ ques: entry.question, ans: plainAnswer(entry) })),
  }));

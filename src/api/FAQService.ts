import { apiClient } from '@/http/apiClient';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { parseData } from '@/http/parseResponse';
import { pathSegment } from '@/utils/pathSegment';
import { type Infer, list, record, required, text } from '@/utils/schema';

/** Questions and answers under one title. */
export const faqSectionSchema = record({
  section: text,
  /** An answer may contain markup and "|" separators. */
  content: list(record({ ques: required(text), ans: text })),
});
export type FaqSectionRecord = Infer<typeof faqSectionSchema>;

export const faqQuestionsSchema = record({
  questions: list(faqSectionSchema),
});

export const FAQService = {
  getFAQs: (section: string, productType: string) =>
    apiClient
      .get(`${ZEF_ENDPOINT}faqs/${pathSegment(section)}`, {
        params: { productType: productType === 'mld' ? 'bonds' : productType },
      })
      .then(parseData(faqQuestionsSchema)),
};

import { type ApiResponse, apiClient } from '@/http/apiClient';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { pathSegment } from '@/utils/pathSegment';

/** Questions and answers under one title. */
export interface FaqSectionRecord {
  section?: string;
  /** An answer may hold markup, and "|" between its parts. */
  content?: { ques?: string; ans?: string }[];
}

export interface FaqQuestions {
  questions?: FaqSectionRecord[];
}

export const FAQService = {
  getFAQs: (section: string, productType: string) =>
    apiClient.get<ApiResponse<FaqQuestions>>(`${ZEF_ENDPOINT}faqs/${pathSegment(section)}`, {
      params: { productType: productType === 'mld' ? 'bonds' : productType },
    }),
};

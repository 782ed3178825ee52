import { FAQService, type FaqSectionRecord } from '@/api/FAQService';
import { logError } from '@/utils/logError';
import { listOf, recordOf } from '@/utils/readers';

export const FAQ_TABS = [
  { title: 'Unlisted Shares', value: 'unlistedEquities' },
  { title: 'Fixed Deposits', value: 'fd' },
  { title: 'Gold & Silver', value: 'bullion' },
] as const;

export interface ProductFaqs extends FaqSectionRecord {
  productType: string;
}

async function faqsOf(productType: string): Promise<ProductFaqs[]> {
  try {
    const { data } = await FAQService.getFAQs('generic', productType);
    const { questions } = recordOf(recordOf(data).data);
    return listOf(questions).map((section) => ({ ...section, productType }));
  } catch (error) {
    logError(`Error fetching FAQs for ${productType}`, error);
    return [];
  }
}

/** The questions of every tab. One that can't be had leaves its tab empty. */
export const fetchGeneralFaqs = async (): Promise<ProductFaqs[]> =>
  (await Promise.all(FAQ_TABS.map(({ value }) => faqsOf(value)))).flat();

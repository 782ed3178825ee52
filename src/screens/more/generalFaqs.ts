/*
 * Loads the FAQ sections of all tabs in parallel, with each tab's failure kept apart from the
 * others.
 */
import { FAQService, type FaqSectionRecord } from '@/api/FAQService';
import { requireSuccess } from '@/http/requireSuccess';
import { logError } from '@/utils/logError';

export const FAQ_TABS = [
  { title: 'Unlisted Shares', value: 'unlistedEquities' },
  { title: 'Fixed Deposits', value: 'fd' },
  { title: 'Gold & Silver', value: 'bullion' },
] as const;

async function faqsOf(productType: string): Promise<FaqSectionRecord[] | null> {
  try {
    const request = FAQService.getFAQs('generic', productType);
    const { data } = await requireSuccess(request, { allowMissingFlag: true });
    // A reply without questions gives an empty list, which callers can tell from the null of a
    // failure.
    return data?.questions ?? [];
  } catch (error) {
    logError(`Error fetching FAQs for ${productType}`, error);
    // A rejection would make `Promise.all` below reject too, and the tabs that did load would be
    // lost.
    return null;
  }
}

/** The sections of every tab by product type; null for a tab whose request failed. */
export async function fetchGeneralFaqs() {
  const entries = FAQ_TABS.map(async ({ value }) => [value, await faqsOf(value)] as const);
  return new Map<string, FaqSectionRecord[] | null>(await Promise.all(entries));
}

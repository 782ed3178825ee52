/*
 * Requests FAQ sections from a new sandbox for each call and checks the answers against what the
 * app does with them: replace, link or show verbatim.
 */
import type { FaqSectionRecord } from '@/api/FAQService';
import { createSandbox } from '../app';

async function fetchSections(path: string): Promise<FaqSectionRecord[]> {
  const { data } = await (await createSandbox().request(`/uat/${path}`)).json();
  return data.questions;
}

/**
 * A missing answer counts as an empty string, so the first test reports it instead of skipping it.
 */
const answersOf = (sections: FaqSectionRecord[]) =>
  sections.flatMap(({ content = [] }) => content.map(({ ans = '' }) => ans));

test.each([
  'main/faqs/generic?productType=unlistedEquities',
  'main/faqs/generic?productType=fd',
  'main/faqs/generic?productType=bullion',
  'main/faqs/generic?productType=bonds',
  'main/faqs/mercury1?productType=ipo',
  'fd/faqs/UTKSIN?productType=fd',
])('%s has answers, none of which the app would replace by its link', async (path) => {
  const all = answersOf(await fetchSections(path));
  // An unknown product yields no sections, and the filter below would then pass on an empty list.
  expect(all.length).toBeGreaterThan(3);
  expect(all.filter((text) => !text || text.includes('referral program'))).toEqual([]);
});

test('on the referral page exactly one answer links to the other tab', async () => {
  const all = answersOf(await fetchSections('main/faqs/referral?productType=unlistedEquities'));
  // None would lose the link, two would show it twice.
  expect(all.filter((text) => text.includes('referral program'))).toHaveLength(1);
});

test.each(['generic', 'referral'])(
  'the deposit FAQ "%s" has no markup or separators',
  async (section) => {
    const all = answersOf(await fetchSections(`fd/faqs/${section}?productType=fd`));
    expect(all.length).toBeGreaterThan(3);
    expect(all.filter((text) => /[<|]/.test(text))).toEqual([]);
  },
);

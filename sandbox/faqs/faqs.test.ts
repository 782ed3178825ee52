import type { FaqSectionRecord } from '@/api/FAQService';
import { createSandbox } from '../app';

async function ask(path: string): Promise<FaqSectionRecord[]> {
  const { data } = await (await createSandbox().request(`/uat/${path}`)).json();
  return data.questions;
}

const replies = (sections: FaqSectionRecord[]) =>
  sections.flatMap(({ content = [] }) => content.map(({ ans = '' }) => ans));

test.each([
  'main/faqs/generic?productType=unlistedEquities',
  'main/faqs/generic?productType=fd',
  'main/faqs/generic?productType=bullion',
  'main/faqs/generic?productType=bonds',
  'main/faqs/mercury1?productType=ipo',
  'fd/faqs/UTKSIN?productType=fd',
])('%s has answers, none of which the app would replace by its link', async (path) => {
  const all = replies(await ask(path));
  expect(all.length).toBeGreaterThan(3);
  expect(all.filter((text) => !text || text.includes('referral program'))).toEqual([]);
});

test('on the referral page one answer leads to the other tab', async () => {
  const all = replies(await ask('main/faqs/referral?productType=unlistedEquities'));
  expect(all.filter((text) => text.includes('referral program'))).toHaveLength(1);
});

test.each(['generic', 'referral'])(
  'the pages for deposits can show "%s" as it is',
  async (section) => {
    const all = replies(await ask(`fd/faqs/${section}?productType=fd`));
    expect(all.length).toBeGreaterThan(3);
    expect(all.filter((text) => /[<|]/.test(text))).toEqual([]);
  },
);

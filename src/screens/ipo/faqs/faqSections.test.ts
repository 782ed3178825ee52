import { faqSections } from './faqSections';

const GENERAL = ['Referral Program: 1', 'Other FAQs: 9'];

const outline = (assetCode: string) =>
  faqSections(assetCode).map(({ section, faqs }) => `${section}: ${faqs.length}`);

test.each([
  [
    ['zuvaruda0', 'keertana1', 'keertana2'],
    ['About Bonds: 3', 'About Issuer and the Issue: 4'],
  ],
  [
    ['naviptc0', 'naviptc1'],
    ['About PTCs: 5', 'About the Issue: 5', 'About the Originator: 8'],
  ],
  [['span0'], ['About Spandana Sphoorty: 10', "About Spandana Mar'25: 5"]],
  [
    ['neo0', 'neo1'],
    ['About NeoGrowth: 8', 'About NeoGrowth Mar’25: 4'],
  ],
  [
    ['ipo'],
    ['About Parvel Finance IPO: 7', 'About Parvel Financial: 10', 'About the IPO Process: 14'],
  ],
  [
    ['lendingkart0', 'lendingkart1'],
    ['About Lendingkart: 9', "About Lendingkart Jul'25: 3"],
  ],
  [['lendingkart2'], ['About Lendingkart: 9', "About Lendingkart Jan'26: 3"]],
  [
    ['pvifin2', 'pvifin3', 'pvifin4', 'pvifin5'],
    ['About Parvel Financial: 8', 'About the Issue: 3'],
  ],
])('%j: own sections, then liquidation and the general ones', (codes, own) => {
  for (const code of codes) {
    expect(outline(code)).toEqual([...own, 'About Liquidation Program: 4', ...GENERAL]);
  }
});

test.each(['', 'IPO', 'pvifin1', 'constructor'])('"%s" has only the general sections', (code) => {
  expect(outline(code)).toEqual(GENERAL);
});

/*
 * Holds the FAQ lists for bonds of particular lenders. Each list pairs a section about bonds or
 * the lender with one about the issue. Shared entries from `lender` go in unchanged, and
 * `aboutLender` and `offering` build the ones that differ in a name or a few facts. The lists are
 * built once, when the module loads, and take no live data, so the answers refer to the offer
 * document or term sheet for figures.
 */
import type { AssetFaqSection } from '@/components/common/faq/FaqSection';
import { UNDERSTAND_BONDS } from '@/constants/faqs/sections/understandBonds';
import { bold, reuse, rich } from './answers';
import { aboutLender, COVENANTS, EARLY_SALE, offering, SECURITY_COVER } from './lender';

/**
 * Compared with the full question text, so a question reworded in `UNDERSTAND_BONDS` would drop
 * out of the section without an error. The order here doesn't matter: `filter` keeps the order of
 * the source list.
 */
const BASICS = [
  'What is a bond?',
  'What is a coupon?',
  'What is the difference between coupon and yield?',
];

/**
 * This list opens with the basics of bonds and describes the lender in its own entries instead of
 * through `aboutLender`. In the answer on the business, only the first run is bold, and each later
 * run begins with a line break, which puts every figure on its own line.
 */
export const KEERTANA_FAQs: readonly AssetFaqSection[] = [
  {
    section: 'About Bonds',
    faqs: reuse(UNDERSTAND_BONDS.filter(({ question }) => BASICS.includes(question))),
  },
  {
    section: 'About Issuer and the Issue',
    faqs: [
      {
        question: 'Who is the issuer?',
        answer:
          'Keertana is a non-banking financial company (NBFC) that gives small loans, such as loans against gold, to households and small businesses. The offer document describes its history, owners and management.',
      },
      SECURITY_COVER,
      {
        question: 'How is the business of the issuer doing?',
        answer: rich(
          bold('Figures to look up in the offer document'),
          '\nAssets under management: the size of its loan book',
          '\nProfit after tax: what it earns after bad loans',
          '\nGross NPA: the share of loans over 90 days overdue',
          '\nCapital adequacy: its cushion against losses',
          '\nDebt to equity: how much it has borrowed',
        ),
      },
      offering('Keertana'),
    ],
  },
];

/**
 * The texts in `business`, `strengths` and `risks` are all that is written for this lender;
 * `aboutLender` turns them into questions and answers. `owners` and `hasMargin` are optional, as
 * the lists below leave them out. The question on a downgrade is written in place because it
 * belongs to this issue alone.
 */
export const SPANDANA_FAQs: readonly AssetFaqSection[] = [
  {
    section: 'About Spandana Sphoorty',
    faqs: aboutLender({
      name: 'Spandana Sphoorty',
      business:
        'It is a microfinance lender. It gives small loans, mostly to women in rural areas, who borrow in groups and use the money to earn an income.',
      owners: 'promoters',
      strengths: [
        'The loans are small and spread over many borrowers.',
        'The members of a group stand in for each other.',
        'Frequent instalments bring in cash steadily.',
      ],
      risks: [
        'Microfinance loans have no collateral, and borrowers have few reserves.',
        'A flood, a drought or a political campaign can stop repayments in a whole region.',
      ],
      hasMargin: true,
    }),
  },
  {
    section: "About Spandana Mar'25",
    faqs: [
      offering('Spandana Sphoorty'),
      SECURITY_COVER,
      {
        question: 'What happens to the coupon if the rating is downgraded?',
        answer:
          'Under a step-up clause the coupon rises for every notch that the rating falls, and usually comes down again when the rating recovers. The term sheet gives the size of the step. It makes up for some of the added risk, but does not remove it.',
      },
      COVENANTS,
      EARLY_SALE,
    ],
  },
];

/**
 * No `owners` is passed here, and the `business` text itself says where the investors and their
 * stakes are listed. Whoever adds `owners` should check that the two don't repeat each other.
 */
export const NEOGROWTH_FAQs: readonly AssetFaqSection[] = [
  {
    section: 'About NeoGrowth',
    faqs: aboutLender({
      name: 'NeoGrowth',
      business:
        'It is a non-banking financial company (NBFC) that lends to shops and other small businesses, and judges them by the digital payments that they receive. Its investors and their stakes are listed in the offer document.',
      strengths: [
        'Payment data shows what a business really takes in.',
        'Small, frequent repayments reveal trouble early.',
      ],
      risks: [
        'Loans to small businesses often have no collateral.',
        'Shops are hit quickly when consumers spend less.',
      ],
    }),
  },
  {
    section: 'About NeoGrowth Mar’25',
    faqs: [offering('NeoGrowth'), SECURITY_COVER, COVENANTS, EARLY_SALE],
  },
];

/**
 * Two bonds of one lender share everything except the maturity and, for one of them, the results.
 * The maturity goes into the section title and the coupon answer: "Jul'25" gives "See the term
 * sheet of the Jul'25 bond". The text is inserted as it is, so it must read well in both places.
 */
const lendingkart = (maturity: string, results?: string): readonly AssetFaqSection[] => [
  {
    section: 'About Lendingkart',
    faqs: aboutLender({
      name: 'Lendingkart',
      business:
        'It lends working capital to small and medium-sized businesses. They apply online, and are judged by their bank statements and other data.',
      owners: 'investors',
      strengths: [
        'Lending online reaches many towns without branches.',
        'The loans are spread over many trades and regions.',
      ],
      risks: [
        'Working capital loans often have no collateral.',
        'A scoring model that works in good years can fail in a downturn.',
      ],
      results,
    }),
  },
  {
    section: `About Lendingkart ${maturity}`,
    faqs: [
      offering('Lendingkart', { 'Coupon rate': `See the term sheet of the ${maturity} bond` }),
      SECURITY_COVER,
      COVENANTS,
    ],
  },
];

/**
 * Without a second argument `results` reaches `aboutLender` as undefined, the same as leaving it
 * out.
 */
export const LENDING_KART_FAQs = lendingkart("Jul'25");
/**
 * The second argument is a phrase without a capital or a full stop, because it is passed on as
 * part of the lender's facts and not as an answer of its own.
 */
export const LENDING_KART_FAQs2 = lendingkart("Jan'26", 'its latest quarterly results');

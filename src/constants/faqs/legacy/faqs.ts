/*
 * Assembles the grouped list of FAQs from sections that the MLD pages use in part as well.
 * Questions are numbered while the list is built, so the shared sections carry no numbers and can
 * be reordered freely. The numbering copies each entry and leaves the shared one untouched;
 * changing it in place would make the numbers appear on the MLD pages too. An answer that is an
 * object gets the id "rich" in place of its own, so within a group that id is a marker and not a
 * unique key.
 */
import { aboutMlds } from '../sections/aboutMlds';
import { ABOUT_ACCELERATOR_MLD, ACCELERATOR_MLD } from '../sections/acceleratorMld';
import { ABOUT_BALANCED_MLD } from '../sections/balancedMld';
import { IPO_PROCESS } from '../sections/ipoProcess';
import { ABOUT_ISSUER, ISSUER } from '../sections/issuer';
import { LIQUIDATION_PROGRAM } from '../sections/liquidation';
import { OTHER_FAQS } from '../sections/otherFaqs';
import { PRICING } from '../sections/pricing';
import { UNDERSTAND_BONDS } from '../sections/understandBonds';
import type { FaqEntry, FaqGroup } from '../types';

/** Numbers the questions and marks rich-text answers. */
const numbered = (entries: readonly FaqEntry[]): readonly FaqEntry[] =>
  entries.map((entry, index) => ({
    ...entry,
    ...(typeof entry.answer === 'object' && { id: 'rich' }),
    question: `${index + 1}. ${entry.question}`,
  }));

/**
 * The order of the array is not the order of the ids: "11" stands between "7" and "8", and sorting
 * by id would move the IPO group behind the referral program. A new group needs an id that is
 * still free, such as "13". Numbers restart at 1 in each numbered group.
 */
export const FAQs: readonly FaqGroup[] = [
  { id: '1', question: 'Understand Bonds', answer: numbered(UNDERSTAND_BONDS) },
  { id: '4', question: 'About MLDs', answer: numbered(aboutMlds('coupon')) },
  { id: '5', question: `About ${ACCELERATOR_MLD}`, answer: ABOUT_ACCELERATOR_MLD },
  { id: '6', question: 'About Balanced MLD', answer: numbered(ABOUT_BALANCED_MLD) },
  { id: '7', question: `About ${ISSUER}`, answer: numbered(ABOUT_ISSUER) },
  { id: '11', question: 'About IPO Process', answer: numbered(IPO_PROCESS) },
  { id: '8', question: 'About Liquidation Program', answer: numbered(LIQUIDATION_PROGRAM) },
  { id: '9', question: 'About Pricing', answer: numbered(PRICING) },
  {
    id: '10',
    question: 'Referral Program',
    answer: numbered([
      {
        question: 'Is there a referral program?',
        answer: {
          color: 'gray',
          runs: [
            'Yes, we have a referral program that rewards you when your friends invest.',
            ' ',
            { text: 'Click here.', variant: 'primary' },
          ],
        },
        redirect: true,
        segment: 'refer',
      },
    ]),
  },
  { id: '12', question: 'Other FAQs', answer: numbered(OTHER_FAQS) },
];

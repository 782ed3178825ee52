/*
 * Puts together the FAQs of an MLD's page as sections keyed by their titles. Two variants exist,
 * and both end with the same common sections. They differ in the product they describe, in the
 * section about the issuer and in the wording of what an MLD pays.
 */
import { aboutMlds } from './sections/aboutMlds';
import { ABOUT_ACCELERATOR_MLD, ACCELERATOR_MLD } from './sections/acceleratorMld';
import { ABOUT_BALANCED_MLD } from './sections/balancedMld';
import { ABOUT_ISSUER, ABOUT_ISSUER_LATER, ISSUER } from './sections/issuer';
import { LIQUIDATION_PROGRAM } from './sections/liquidation';
import { MLD_OTHER_FAQS } from './sections/otherFaqs';
import { PRICING } from './sections/pricing';
import type { FaqSections } from './types';

/**
 * Spread last in both variants, which places these sections at the end, as objects keep the order
 * of their string keys. A section with the same title further up would keep its place but lose its
 * content to the one here.
 */
const forEveryMld: FaqSections = {
  'About Liquidation Program': LIQUIDATION_PROGRAM,
  'About Pricing': PRICING,
  'Referral Program': [
    {
      question: 'Is there a referral program?',
      answer: 'Yes, we have a referral program that rewards you when your friends invest.',
      redirect: true,
      segment: 'refer',
    },
  ],
  'Other FAQs': MLD_OTHER_FAQS,
};

/** For the product "mld3". */
export const MLD_FAQs_LIVE: FaqSections = {
  'About MLDs': aboutMlds('coupon or return'),
  [`About ${ACCELERATOR_MLD}`]: ABOUT_ACCELERATOR_MLD,
  [`About ${ISSUER}`]: ABOUT_ISSUER_LATER,
  ...forEveryMld,
};

/** For every other MLD. */
export const MLD_FAQs: FaqSections = {
  'About MLDs': aboutMlds('coupon'),
  'About Balanced MLD': ABOUT_BALANCED_MLD,
  [`About ${ISSUER}`]: ABOUT_ISSUER,
  ...forEveryMld,
};

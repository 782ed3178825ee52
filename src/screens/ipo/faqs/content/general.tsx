/*
 * Holds the sections on selling early, referrals and other matters that aren't tied to one issuer.
 * Most of the text comes from the shared FAQs through `reuse`, which drops or replaces single
 * answers by their question. If a question is reworded in the shared list, its key here must
 * change too, or the general answer comes back.
 */
import type { AssetFaqSection } from '@/components/common/faq/FaqSection';
import { liquidationProgram } from '@/constants/faqs/sections/liquidation';
import { OTHER_FAQS } from '@/constants/faqs/sections/otherFaqs';
import { WEB_SITE_NAME } from '@/settings/company';
import { ScreenLinkAnswer } from '../ScreenLinkAnswer';
import { bold, reuse, rich } from './answers';

/**
 * Null removes the questions on price and on protection of the principal; the rest of the bond
 * version of the list stays in its order.
 */
export const LIQUIDATION_FAQs: readonly AssetFaqSection[] = [
  {
    section: 'About Liquidation Program',
    faqs: reuse(liquidationProgram('bond'), {
      'At what price can I sell?': null,
      'Is my principal protected if I sell early?': null,
    }),
  },
];

/**
 * The link answers are read as one sentence, as in "Click here to invite your friends.", so
 * `purpose` has to continue those two words. The second section keeps the shared order: a replaced
 * answer stays in the place of the old one.
 */
export const Other_FAQs: readonly AssetFaqSection[] = [
  {
    section: 'Referral Program',
    faqs: [
      {
        question: 'Is there a referral program?',
        answer: (
          <ScreenLinkAnswer
            text="Yes. You earn a reward when a friend signs up through your referral link and invests in bonds."
            purpose="to invite your friends."
            screen="ReferralScreen"
            segment="bonds"
          />
        ),
      },
    ],
  },
  {
    section: 'Other FAQs',
    faqs: reuse(OTHER_FAQS, {
      // The general steps include signing and paying, which an IPO application doesn't have.
      'How do I get started?': rich(
        'Sign in to this app or at ',
        bold(WEB_SITE_NAME),
        ' with your mobile number and email ID. Open the bond or the IPO that interests you, choose the units and follow the steps on its page. We ask for any KYC details that are still missing along the way.',
      ),
      'Where can I see the market value of my MLD?': null,
      'Can NRIs invest?': null,
      'Where can I see my investments?': (
        <ScreenLinkAnswer
          text="Your orders and bids are listed on the page of each bond or IPO."
          purpose="to see all your investments in your portfolio."
          screen="HomeScreen"
          segment="portfolio"
        />
      ),
    }),
  },
];

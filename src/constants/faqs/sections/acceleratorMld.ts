/*
 * Describes one particular MLD: its dates, its index, the limits of its coupon and its offer. The
 * title is kept apart from the questions because the pages build their section headings from it.
 */
import type { FaqEntry } from '../types';

/**
 * Used in the headings of both the general FAQs and the MLD FAQs, so a change here renames both.
 */
export const ACCELERATOR_MLD = "Parvel 1.5x Nifty Accelerator MLD Apr' 26";

/**
 * The figures depend on each other and recur in several answers, so they have to change together.
 * The coupon is 1.5 times the rise of the index, kept between 0% and 33%: a rise of 10% gives 15%,
 * and a rise of 30% gives 33% instead of 45%. The maximum is reached at 33 / 1.5 = 22%, which from
 * the initial level of 22,154.85 means a final level of about 27,028.92. The factor and both
 * limits are repeated in the details of the offer.
 */
export const ABOUT_ACCELERATOR_MLD: readonly FaqEntry[] = [
  {
    question: 'When was this MLD issued, and when does it mature?',
    answer:
      'The issue date is 1 February 2024 and the maturity date 3 April 2026, a tenure of about two years and two months.',
  },
  {
    question: 'Which index does the return depend on, and how much of its rise do I get?',
    answer:
      'The return depends on the Nifty 50 Index, and you get 1.5 times its rise. If the index gains 10% between the initial and the final level, the coupon is 15%.',
  },
  {
    question: 'What are the minimum and the maximum coupon?',
    answer:
      'The minimum is 0% and the maximum 33%, for the whole tenure and not per year. For a debenture of ₹1,00,000 you receive at least ₹1,00,000 and at most ₹1,33,000 at maturity, before tax. The maximum is reached when the Nifty 50 has risen by 22%.',
  },
  {
    question: 'On which dates are the Nifty 50 levels fixed?',
    answer:
      'The initial level is the average of the closing levels on 29 February 2024 and 28 March 2024, which is 22,154.85. The final level is the average of the closing levels on 29 January 2026 and 26 February 2026. Because two dates are averaged, a single bad day weighs less.',
  },
  {
    question: 'When and how is the return paid?',
    answer:
      'All at once: the coupon is paid together with the principal at maturity, into the bank account that is linked to your demat account. There are no payments before that. As 3 April 2026 is a holiday (Good Friday), the money is due on the working day before it.',
  },
  {
    question: 'Is this MLD listed, secured and rated?',
    answer:
      'Yes, all three. It is listed on BSE, secured by a charge on loans that the issuer has given, and rated A+ with a stable outlook (8 December 2023). You find the rating rationale under “More Resources” on the page of the MLD.',
  },
  {
    question: 'What are the details of the offer?',
    answer:
      'Issuer: Parvel Financial\n' +
      'Instrument: listed, secured, principal-protected market linked debenture\n' +
      'Mode of issue: private placement\n' +
      'Face value: ₹1,00,000\n' +
      'Minimum investment: 1 debenture\n' +
      'Coupon: 1.5 times the return of the Nifty 50 Index, from 0% to 33%\n' +
      'Repayment of principal: 100% at maturity',
  },
];

/*
 * Describes the Balanced MLD, of which there are several series. The answers give the general
 * terms and use the first series as the example for dates, levels and rating, so a new series
 * needs no new text as long as its terms are the same.
 */
import type { FaqEntry } from '../types';

/**
 * The coupon equals the rise of the index, but is never below 14% or above 30%. With the first
 * series' initial level of 19,253.8, a final level up to about 21,949.33 pays 14%, and one from
 * about 25,029.94 pays 30%. In between, a level of 23,104.56 is a rise of 20% and pays 20%. The
 * amounts for ₹1,00,000 follow from the same limits.
 */
export const ABOUT_BALANCED_MLD: readonly FaqEntry[] = [
  {
    question: 'When was the Balanced MLD issued, and when does it mature?',
    answer:
      'Each series runs for a little over two years, and its page shows its maturity date. The first series was issued on 11 August 2023, to mature on 31 August 2025.',
  },
  {
    question: 'Which index does the Balanced MLD follow, and how closely?',
    answer:
      'It follows the Nifty 50 Index one to one, within the minimum and the maximum coupon. If the index gains 20% between the initial and the final level, the coupon is 20%.',
  },
  {
    question: 'What are the minimum and the maximum coupon of the Balanced MLD?',
    answer:
      'You receive at least 14% and at most 30%, for the whole tenure and not per year. So ₹1,00,000 grows to at least ₹1,14,000 and at most ₹1,30,000 at maturity, before tax. The minimum is paid even if the Nifty 50 has fallen.',
  },
  {
    question: 'On which dates are the Nifty 50 levels of the Balanced MLD fixed?',
    answer:
      'The initial level is fixed shortly after the issue, and the final level is the average of two dates shortly before maturity. For the first series these are 31 August 2023, with a level of 19,253.8, and 26 June and 31 July 2025.',
  },
  {
    question: 'When does the Balanced MLD pay?',
    answer:
      'Only at maturity, when principal and coupon are paid together into the bank account that is linked to your demat account. If the maturity date is a holiday, the money is due on the working day before it.',
  },
  {
    question: 'Is the Balanced MLD listed, secured and rated?',
    answer:
      'It is listed on BSE and secured by a charge on loans of the issuer. The first series was rated PP-MLD A+ with a stable outlook on 1 August 2023, where “PP” stands for principal-protected.',
  },
];

import type { FaqEntry } from '../types';

export const PRICING: readonly FaqEntry[] = [
  {
    question: 'What makes the value of an MLD go up or down?',
    answer:
      'Above all the index it is linked to: when the Nifty 50 rises, the expected coupon rises, and with it the value. Interest rates count too. When they go up, the value goes down, as with any bond. A change in the rating of the issuer can also move it.',
  },
  {
    question: 'The Nifty 50 has risen. Why has my MLD gained less?',
    answer:
      'Because the coupon depends on the final level of the index, which is not known yet. The index can still fall until then, and a rise beyond the maximum coupon adds nothing. Early in the tenure the value therefore follows the index only in part.',
  },
  {
    question: 'How does the value change as maturity comes closer?',
    answer:
      'It moves towards the amount that you will be paid. Once the final level of the index is fixed, the coupon is known, and the index no longer affects the value.',
  },
];

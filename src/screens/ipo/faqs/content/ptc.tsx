import { Diagram } from '@/components/bonds/Diagram';
import type { AssetFaqSection } from '@/components/common/faq/FaqSection';
import { dashLines, factLines } from './answers';
import { aboutLender, EARLY_SALE } from './lender';

export const PTC_FAQs: readonly AssetFaqSection[] = [
  {
    section: 'About PTCs',
    faqs: [
      {
        question: 'What are pass-through certificates (PTCs)?',
        answer:
          'A PTC is a share in a pool of loans. A lender sells the loans to a trust, which pays for them by issuing certificates to investors. As the borrowers pay their instalments, the trust passes the interest and the principal on to you.',
      },
      {
        question: 'How do PTCs work?',
        answer: (
          <Diagram
            path="images/png/PTC_FAQs_image.png"
            alt="The originator lends to borrowers and sells the loans to a trust, which issues PTCs to investors and passes the repayments on to them."
            height={300}
          />
        ),
      },
      {
        question: 'Who takes part in a PTC?',
        answer: factLines({
          Originator: 'the lender that gave the loans and sells them',
          Trust: 'owns the loans and issues the certificates',
          Trustee: 'runs the trust on behalf of the investors',
          Servicer: 'collects the instalments, and is usually the originator',
          'Rating agency': 'judges how likely the payouts are to arrive on time',
        }),
      },
      {
        question: 'What is credit enhancement?',
        answer:
          'A cushion that takes the first losses when borrowers do not pay, such as a cash deposit or extra loans in the pool. Investors lose money only after it is used up. This is why a PTC can be rated higher than its originator.',
      },
      {
        question: 'How are PTCs taxed?',
        answer:
          'The interest is added to your income and taxed at your slab rate. The trust deducts TDS, which counts towards the tax you owe. The principal that comes back is not taxed. Ask your tax adviser about your own case.',
      },
    ],
  },
  {
    section: 'About the Issue',
    faqs: [
      {
        question: 'What are the details of the issue?',
        answer: factLines(
          {
            Instrument: 'Pass-through certificates',
            'Backed by': 'A pool of loans of the originator',
            Payouts: 'Interest and principal, from the collections',
            'Yield and maturity': 'See the offer document',
            'Credit rating': 'See the rating rationale',
          },
          'value',
        ),
      },
      {
        question: 'Who are the parties to this issue?',
        answer:
          'The first pages of the offer document name the originator, the trust, its trustee, the servicer and the rating agency. Your claim is on the trust and its loans, not on the originator or on Parvel Money.',
      },
      {
        question: 'Which credit enhancement does this issue have?',
        answer: `The rating rationale gives the size of each measure. The usual ones are:\n${dashLines(
          'Cash collateral: a deposit that the trustee draws on when collections fall short.',
          'Over-collateral: the pool holds more loans than the certificates are worth.',
          'Excess interest spread: borrowers pay more interest than investors are owed.',
        )}`,
      },
      {
        question: 'Which loans are in the pool?',
        answer:
          'The offer document gives their number, average size, remaining tenure and regions. A pool is safer when it has many small loans from different places, whose borrowers have already paid several instalments on time.',
      },
      EARLY_SALE,
    ],
  },
  {
    section: 'About the Originator',
    faqs: aboutLender({
      name: 'the originator',
      business:
        'It is the finance company that gave the loans in the pool, and it normally goes on collecting them for the trust. The offer document describes its products and its customers.',
      strengths: [
        'Retail loans are small, so a single default hardly matters.',
        'Selling pools of loans gives it a source of funds besides borrowing.',
      ],
      risks: [
        'More borrowers may default than the credit enhancement covers.',
        'If the originator fails, collections can suffer until another servicer takes over.',
      ],
    }),
  },
];

import type { FaqEntry } from '../types';

export const liquidationProgram = (product: 'MLD' | 'bond'): readonly FaqEntry[] => [
  {
    question: `From when can I sell my ${product}?`,
    answer:
      'As soon as it is in your demat account. There is no minimum holding period. In the last two weeks or so before maturity a sale is no longer possible, as the list of investors to be repaid is closed by then.',
  },
  {
    question: 'At what price can I sell?',
    answer: `At the current value of the ${product} on the day of the sale, less the fee. This can be more or less than you paid. You are told the price before you decide.`,
  },
  {
    question: 'What are the steps of a sale?',
    answer:
      'Step 1: Tell our support team how many debentures you want to sell, and confirm the price that they offer.\n' +
      'Step 2: Transfer the debentures from your demat account as described in the confirmation. The money is then paid into your bank account.',
  },
  {
    question: 'What does it cost to sell before maturity?',
    answer: `2% of the current value on the day of the sale. If your ${product} is worth ₹1,10,000, the fee is ₹2,200 and you receive ₹1,07,800, before tax.`,
  },
  {
    question: 'Is my principal protected if I sell early?',
    answer:
      'No. The issuer owes you the full principal only at maturity. If you sell when the value is low, you can receive less than you invested.',
  },
  {
    question: 'Can I sell a part of my investment?',
    answer:
      'Yes, in whole debentures. If you hold three, you can sell one or two and keep the rest until maturity. A single debenture cannot be split.',
  },
];

export const LIQUIDATION_PROGRAM = liquidationProgram('MLD');

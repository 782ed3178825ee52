import type { FaqEntry } from '../types';

export const UNDERSTAND_BONDS: readonly FaqEntry[] = [
  {
    question: 'What is a bond?',
    answer:
      'A bond is a loan that you give to a company or a government. The issuer pays you interest on fixed dates and returns the face value when the bond matures. You are a lender, not an owner: you have no share in the profits, but you are paid before the shareholders.',
  },
  {
    question: 'What is an unlisted bond?',
    answer:
      'A bond that is not traded on a stock exchange. It pays interest and principal like any other bond, but it is harder to sell before maturity, and its issuer has to publish less about itself than the issuer of a listed bond.',
  },
  {
    question: 'What is a coupon?',
    answer:
      'The interest that a bond pays, given as a yearly percentage of its face value. A bond with a face value of ₹1,000 and a coupon of 9% pays ₹90 a year, either at once or in monthly, quarterly or half-yearly parts.',
  },
  {
    question: 'What are the risks of investing in bonds?',
    answer:
      'Credit risk: the issuer may pay late, or not at all.\n\n' +
      'Interest rate risk: when interest rates rise, existing bonds lose value. This matters if you sell before maturity.\n\n' +
      'Liquidity risk: when you want to sell, there may be no buyer at a fair price.\n\n' +
      'A good rating, and money spread over several issuers, make these risks smaller but do not remove them.',
  },
  {
    question: 'Which terms should I know before I invest in a bond?',
    answer: {
      color: 'gray',
      runs: [
        'Four terms help you to compare bonds.',
        '\n\n',
        { text: 'Yield: ', variant: 'bold' },
        'what you earn a year at the price you pay, if you hold the bond to maturity and the issuer makes every payment on time.',
        '\n\n',
        { text: 'Size of the issue: ', variant: 'bold' },
        'the total amount that the issuer wants to borrow through this bond.',
        '\n\n',
        { text: 'Credit rating: ', variant: 'bold' },
        'the opinion of a rating agency on how likely the issuer is to pay on time. The scale runs from AAA, the safest, down to D, which stands for default.',
        '\n\n',
        { text: 'Issue type: ', variant: 'bold' },
        'a public issue is open to everybody and comes with a prospectus. A private placement is first sold to a limited number of chosen investors, from whom others can buy later.',
      ],
    },
  },
  {
    question: 'What is the difference between coupon and yield?',
    answer:
      'The coupon is a percentage of the face value and does not depend on what you pay. The yield does. Suppose a bond with a face value of ₹1,000 and a coupon of 9% costs ₹950: you receive ₹90 a year and, at maturity, ₹50 more than you paid. Your yield is therefore above 9%. If you pay more than ₹1,000, it is below 9%.',
  },
  {
    question: 'What is the difference between face value and market price?',
    answer:
      'The face value is the amount on which the coupon is worked out and which is repaid by maturity. The market price is what the bond costs today. It moves with interest rates, with the rating of the issuer and with the interest that has built up since the last coupon.',
  },
  {
    question: 'What does it mean that a bond is secured?',
    answer:
      'The issuer has pledged assets to the bondholders, for example property or the loans it has given out. If it fails to pay, a debenture trustee can claim these assets on behalf of the bondholders. This takes time and may not bring back the whole amount. Holders of unsecured bonds have no such claim.',
  },
  {
    question: 'Do I need a demat account to invest in bonds?',
    answer:
      'For listed bonds, yes: they are held electronically in your demat account, just like shares. The record of the depositories also decides who is paid. Whoever has the bond in their account on the record date receives the next coupon.',
  },
  {
    question: 'Which documents do I need to buy a bond?',
    answer:
      'Once your KYC is complete, none on paper. For each purchase we prepare an order document, which you read and sign online before you pay. Before that, take a look at the information memorandum and the rating rationale on the page of the bond.',
  },
  {
    question: 'How is the interest on bonds taxed?',
    answer:
      'It is added to your income and taxed at your slab rate. The issuer usually deducts a part as TDS, which counts towards the tax you owe. If your income is too low to be taxed, you can declare this to the issuer in advance (the form was long known as 15G, or 15H for senior citizens), and nothing is deducted. Some bonds are tax-free by law; their offer documents say so.',
  },
];

/*
 * Holds the answers on bonds in two sets: one for buying, owning and selling bonds, one for
 * applying to a public issue. The FAQ route looks them up under the product codes bonds and ipo
 * and sends sections and questions in the order written here. Answers of several parts go through
 * lines, which puts a line break and a "|" between the parts; the others are plain strings.
 */
import { type Faq, lines } from './faq';

/**
 * The answer on coupon and yield has two parts and so one separator, the one on risks three parts
 * and two separators. No answer in either set may be empty or contain "referral program": the
 * tests check both, and want more than three answers from each set. The public issues have exactly
 * four, so dropping one there fails the test.
 */
export const bonds: Faq = {
  'About bonds': {
    'What is a bond?':
      'A loan that you give to a company or a government. It pays you interest on fixed dates, and returns the face value when the bond matures.',
    'What is the difference between coupon and yield?': lines(
      '<b>Coupon</b>: the yearly interest as a percentage of the face value.',
      '<b>Yield</b>: what you earn a year at the price you pay, if you hold the bond to maturity and the issuer pays on time.',
    ),
    'What are the risks?': lines(
      'The issuer may pay late, or not at all.',
      'When interest rates rise, existing bonds lose value. This matters if you sell before maturity.',
      'When you want to sell, there may be no buyer at a fair price.',
    ),
  },
  'Buying and owning bonds': {
    'What do I need?':
      'A completed KYC and a demat account in your own name. NRIs need an NRO demat account.',
    'When do I receive the interest?':
      'On the dates listed on the page of the bond: monthly, quarterly, half-yearly or yearly. It is paid into the bank account that is linked to your demat account.',
    'How is the interest taxed?':
      'It is added to your income and taxed at your slab rate. The issuer usually deducts a part as TDS, which counts towards the tax you owe.',
  },
  'Selling before maturity': {
    'Can I sell at any time?':
      'As soon as the bond is in your demat account, and until about two weeks before maturity. Tell our support team how many you want to sell.',
    'What does it cost?': '2% of the value on the day of the sale.',
  },
};

/** FAQ for public issues of bonds. */
export const publicIssues: Faq = {
  'Applying for a public issue': {
    'How do I apply?': lines(
      '1. Choose the series and the units.',
      '2. Enter your PAN, demat number and UPI ID, and confirm the bid.',
      '3. Accept the mandate in your UPI app.',
    ),
    'When do I pay?':
      'Only when bonds are allotted to you. Until then your bank blocks the amount in your own account.',
    'How much can I apply for?':
      'From ₹10,000 up to ₹5 lakh in one application with UPI, and up to ₹10 lakh in several.',
    'Can I cancel my bid?': 'Yes, on the page of the issue, for as long as the issue is open.',
  },
};

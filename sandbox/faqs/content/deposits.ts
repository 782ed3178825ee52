/*
 * Provides two FAQs on fixed deposits: a fixed one that holds for all issuers, and one composed
 * for a single issuer from its own data. The FAQ route picks the second when the section in the
 * path is the code of an issuer, and otherwise falls back to the first. They follow different
 * format rules: the general answers must stay free of markup and separators, while those for an
 * issuer use bold tags and lines. Facts that appear in both, such as the DICGC cover of ₹5 lakh or
 * the three months at finance companies, have to be kept in step by hand.
 */
import { bestTenure, type Issuer, rateOf } from '../../deposits/issuers';
import { rupees } from '../../money';
import { type Faq, lines } from './faq';

/** The deposits FAQ screen renders these verbatim: no markup, no "|". */
export const deposits: Faq = {
  'About fixed deposits': {
    'What is a fixed deposit?':
      'You leave a sum with a bank or finance company for a fixed time, and earn interest at a rate that is agreed on the first day. Whatever happens to other rates, yours stays as it is until maturity.',
    'How much do I need to start?':
      '₹5,000 with several small finance banks. Other issuers ask for more; you find the amount on the page of each deposit.',
    'Who can book a deposit?':
      'Everybody who lives in India, is at least 18 years old and has a PAN and an Aadhaar. NRIs cannot book deposits through us.',
    'Do I need an account with the bank?':
      'No. You pay from the bank account that you have, and principal and interest are paid back there.',
  },
  Safety: {
    'Is my deposit insured?':
      'With a bank, yes: DICGC, a subsidiary of the RBI, covers up to ₹5 lakh for each depositor and bank, principal and interest taken together. This also holds for small finance banks and co-operative banks. Deposits with finance companies (NBFCs) are not insured, so look at their credit rating.',
    'Who holds my money?':
      'The bank or finance company that you have chosen. Your payment goes there directly, not through an account of ours.',
    'How do I know that the deposit was booked?':
      'The issuer sends you a deposit receipt by email. The deposit also shows up in your portfolio, usually on the next working day.',
  },
  'Interest and tax': {
    'When is the interest paid?':
      'Every month, every quarter or at maturity: you choose when you book. Interest that is not paid out is added to the deposit, usually once a quarter, and earns interest itself.',
    'Do senior citizens earn more?':
      'Yes. From the age of 60 most issuers pay between 0.25 and 0.50 percentage points more. Some also pay women a little extra.',
    'How is the interest taxed?':
      'It is added to your income and taxed at your slab rate. Banks deduct 10% as TDS when they pay you more than ₹50,000 of interest in a financial year (₹1 lakh if you are a senior citizen), finance companies from ₹10,000. The deducted amount counts towards the tax you owe.',
    'What is a tax-saving deposit?':
      'A bank deposit for five years that cannot be withdrawn early. Under the old tax regime you can deduct up to ₹1.5 lakh a year from your taxable income for it.',
  },
  'Getting your money back': {
    'Can I withdraw before maturity?':
      'Usually, yes. You then receive the rate for the time that the money has stayed, less a penalty of up to one percentage point. Finance companies keep deposits for at least three months, except in an emergency. Tax-saving deposits stay for the full five years.',
    'How do I withdraw?':
      'Open your portfolio, choose “View transaction details” under fixed deposits, and select the deposit. The money reaches your bank account within two to three working days.',
    'What happens at maturity?':
      'Principal and interest are paid into your bank account. You do not have to do anything.',
  },
};

/** The FAQ on an issuer's offer screen. */
export function aboutIssuer(issuer: Issuer): Faq {
  // These fields feed the text directly, so a change to an issuer's data shows up in its FAQ
  // without an edit here. The rating is used for finance companies alone, and women decides
  // whether the answer on interest gets a third line.
  const { name, kind, rating, seniors, women, minimum } = issuer;
  // The tenure is picked once and used both to look up the rate and to name the months, so the two
  // numbers in the sentence belong together. The rate is shown with two decimals: 9.2 becomes
  // "9.20% a year". If women is zero or not set, the spread adds nothing and the answer has two
  // parts with one separator; otherwise it has three parts and two separators.
  const months = bestTenure(issuer);
  // Decides the answers on safety and on early withdrawal, which must agree with each other. Every
  // kind other than "bank" gets the text for finance companies: not insured, rated by CRISIL,
  // withdrawal after three months instead of seven days.
  const isBank = kind === 'bank';
  return {
    [`Deposits with ${name}`]: {
      'How much interest do I earn?': lines(
        `Up to <b>${rateOf(issuer, months)?.toFixed(2)}% a year</b>, which is the rate for ${months} months.`,
        `Senior citizens earn ${seniors} percentage points more.`,
        ...(women ? [`Women earn ${women} percentage points more.`] : []),
      ),
      'Is my deposit safe?': isBank
        ? `${name} is supervised by the RBI, and DICGC insures your deposits with it up to <b>₹5 lakh</b>, interest included.`
        : `${name} is registered with the RBI and rated <b>${rating}</b> by CRISIL. As with every finance company, deposits are not insured.`,
      'What is the smallest deposit?': `${rupees(minimum)}.`,
      'Can I withdraw early?': isBank
        ? 'Yes, after seven days. You receive the rate for the time that the money has stayed, less a penalty of up to one percentage point.'
        : 'Yes, after three months. You receive a lower rate than the one agreed.',
      'How do I book?': lines(
        '1. Press <b>Invest Now</b>.',
        '2. Choose the amount, the tenure and how the interest is paid.',
        '3. Confirm your PAN and Aadhaar, and pay by UPI or net banking.',
      ),
    },
  };
}

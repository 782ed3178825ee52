import type { FaqEntry } from '../types';

/** `payout` is what the MLD on the page pays. */
export const aboutMlds = (payout: 'coupon' | 'coupon or return'): readonly FaqEntry[] => [
  {
    question: 'What are Market Linked Debentures (MLDs)?',
    answer:
      'Debentures whose return depends on a market benchmark, such as the Nifty 50 Index, instead of a fixed rate of interest. You lend money to the issuer. At maturity it repays the principal and adds a return, which is worked out by a formula that was set when the MLD was issued.',
  },
  {
    question: 'Why have I not heard of MLDs before?',
    answer:
      'For many years few people could buy them: an investment started at ₹10 lakh or more, and MLDs were sold privately to wealthy clients. In January 2023 SEBI lowered the face value of listed, privately placed debt from ₹10 lakh to ₹1 lakh, which opened them to many more investors.',
  },
  {
    question: 'What kinds of MLDs are there?',
    answer:
      'The main difference is the protection of your money. With principal-protected MLDs the issuer owes you at least the full principal at maturity, whatever the market does. With others a fall of the market can reduce the principal too.\n\n' +
      'MLDs also differ in their benchmark, which can be a share index, government bonds or gold, and in how the return follows it: one to one or multiplied, with or without a minimum and a maximum.',
  },
  {
    question: 'What are the risks of an MLD?',
    answer:
      'Credit risk: principal protection is a promise of the issuer. If the issuer cannot pay, you can lose money.\n\n' +
      'Market risk: if the benchmark does badly, you receive only the minimum return, which can be zero. If it rises beyond the maximum, you do not share in the rest.\n\n' +
      'Liquidity risk: MLDs are rarely traded, so selling before maturity can be difficult and costly.',
  },
  {
    question: 'How are the returns of an MLD taxed?',
    answer:
      'At your slab rate. Since April 2023 the gain from an MLD counts as short-term, however long you have held it, so the lower rates for long-term gains do not apply. A coupon is taxed as interest, also at your slab rate. As rules change and depend on your situation, ask a tax adviser before you decide.',
  },
  {
    question: `Is TDS deducted on the ${payout} of an MLD?`,
    answer: `Yes. The issuer deducts tax before it pays the ${payout}, at present usually 10% for residents. The rate is higher if your PAN is missing or inoperative, and different for NRIs. The deducted amount appears in your tax statement on the income tax portal, and you set it off against your tax when you file your return.`,
  },
  {
    question: 'Are MLDs rated?',
    answer:
      'Yes, by a credit rating agency that is registered with SEBI. Some agencies put “PP-MLD” before the rating of a principal-protected MLD. The rating tells how likely the issuer is to pay on time. It does not tell how the benchmark will move, and it can change before maturity.',
  },
  {
    question: 'Are MLDs secured?',
    answer:
      'Those on Parvel Money are. The issuer sets assets aside for the investors, in the case of a finance company usually loans that its customers are repaying. The offer document names the security cover: a cover of 1.1 times means assets worth ₹110 for every ₹100 owed to investors.',
  },
  {
    question: 'Who regulates MLDs?',
    answer:
      'SEBI. Its rules say what the issuer has to disclose, and that an independent agency must value the MLD regularly until it matures. If the issuer is a non-banking financial company (NBFC), its lending business is supervised by the RBI.',
  },
  {
    question: 'Do I need a demat account to invest in MLDs?',
    answer:
      'Yes, as MLDs are issued in electronic form only. You can use a demat account that you already have with any broker or bank, whether it is kept at NSDL or CDSL. It has to be in your own name.',
  },
];

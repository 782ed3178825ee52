/*
 * Holds the answers on unlisted shares, from where they come from to what can go wrong. The FAQ
 * route serves them for the product code unlistedEquities and turns the nested object into a list
 * of sections, each with its questions. Requests for the referral section with the same product
 * code do not end up here: they get the referral answers.
 */
import { type Faq, lines } from './faq';

export const shares: Faq = {
  'About unlisted shares': {
    'What are unlisted shares?':
      'Shares of companies that are not traded on a stock exchange. Some of these companies plan an IPO, others stay private. As a shareholder you own a part of the company, as with listed shares.',
    'Where do the shares come from?':
      'From people who want to sell: employees with stock options, early investors and other shareholders. The company itself receives nothing from the sale.',
    'How is the price made?':
      'By supply and demand in private transactions, so it can differ from one seller to the next. The chart on the page of each share shows how our price has moved.',
    'What is a basket?':
      'Several unlisted shares that you buy together in one order. If one company does badly, it weighs less.',
  },
  'Buying shares': {
    'What do I need?': lines(
      'A completed KYC with <b>PAN</b>, bank account and demat account, all in your own name.',
      'NRIs need an <b>NRO</b> demat account.',
    ),
    'How do I buy?': lines(
      '1. Choose the number of shares and confirm the price.',
      '2. Sign the order document online.',
      '3. Pay by UPI, net banking, NEFT or RTGS from your own bank account.',
    ),
    'When do I receive the shares?':
      'Usually within a few working days after your payment. The date expected for your order is shown before you pay and in your portfolio. The shares arrive in your demat account.',
    'What if the order cannot be carried out?':
      'You get the full amount back, into the account from which you paid.',
  },
  'Selling and tax': {
    'How do I sell?':
      'Write to our support team with the name and number of the shares. We look for a buyer and tell you the price before you decide. As there is no exchange, this can take weeks.',
    'What happens when the company is listed?':
      'Your shares stay in your demat account. Those bought before the IPO are locked in for <b>six months</b> from the allotment; after that you can sell them on the exchange.',
    'How are gains taxed?':
      'If you have held the shares for more than 24 months, at 12.5%. If you sell earlier, the gain is added to your income and taxed at your slab rate.',
  },
  Risks: {
    'What can go wrong?': lines(
      'The company can do badly, and you can lose <b>all of the money</b> that you invest.',
      'You may find no buyer when you want to sell.',
      'A planned IPO can be put off, or priced below what you paid.',
    ),
    'How much should I invest?':
      'Only what you can do without for several years, and better in several companies than in one.',
  },
};

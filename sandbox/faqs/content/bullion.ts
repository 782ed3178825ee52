/*
 * Holds the answers on digital gold and silver, from purity and price to SIPs and tax. The FAQ
 * route serves them for the product code bullion, with each top-level key as a section title and
 * each inner key as a question, so changing a key changes what the user reads.
 */
import { type Faq, lines } from './faq';

/**
 * Bold tags and separators are used here, unlike in the deposits FAQ. The three steps for selling
 * become one string with two separators. The GST of 3% and the lower selling price also appear in
 * the bullion disclaimer, and the tax rule of 24 months and 12.5% in the FAQ on shares, so these
 * texts have to change together.
 */
export const bullion: Faq = {
  'About digital gold and silver': {
    'What is digital gold?':
      'Real gold that you buy online, from as little as ₹10. Our bullion partner keeps it for you in an insured vault. Digital silver works in the same way.',
    'How pure is it?': 'The gold is 24 karat with a purity of <b>999.9</b>.',
    'Who regulates digital gold and silver?':
      'Neither SEBI nor the RBI: they are goods, not securities. An independent trustee makes sure that the metal in the vault covers what customers own.',
  },
  'Buying and selling': {
    'Why does the price change while I look at it?':
      'It follows the market. When you go on to pay, the price is locked for a short time, which a countdown shows. After that you get a new one.',
    'What do I pay besides the price?':
      '3% GST on every purchase. Buying and selling prices also differ, as at any jeweller: the price at which you sell is the lower one.',
    'How do I sell?': lines(
      '1. Open your holdings and press <b>Sell</b>.',
      '2. Enter an amount or a weight.',
      '3. Choose the UPI ID to which the money goes.',
    ),
    'Can I have my gold delivered?':
      'As soon as “Get delivery” is active for your holdings. Making and delivery are then charged separately.',
  },
  SIPs: {
    'What is a gold SIP?':
      'You buy for the same amount every day, week or month. When the price is low, this gets you more gold, and when it is high, less.',
    'How is it paid?':
      'By auto-debit. You approve it once in your UPI app or with your bank, and the amount is collected on the days that you have chosen.',
    'Can I stop it?':
      'At any time and free of charge: open the SIP and press <b>End SIP</b>. What you have bought stays yours.',
  },
  Tax: {
    'How are gains taxed?':
      'If you sell after more than 24 months, at 12.5%. If you sell earlier, the gain is added to your income and taxed at your slab rate.',
  },
};

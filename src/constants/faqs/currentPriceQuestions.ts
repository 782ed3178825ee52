/**
 * Answers two questions about the price of a bond, with blank lines between the paragraphs of an
 * answer. The two belong together: the first explains that accrued interest is part of the price,
 * the second why the price drops on the record date. With a coupon of ₹10, a price of ₹1,010 falls
 * to about ₹1,000 that day, and the buyer's XIRR stays the same.
 */
export const CURRENT_PRICE_QUESTIONS = [
  {
    id: 1,
    question:
      'Why is the price of a bond on Parvel Money different from its price on the stock exchange?',
    answer:
      'The price on the exchange comes from trading between buyers and sellers. It changes often and is volatile, so the return (XIRR) of a purchase there varies in the same way.\n\n' +
      'The current price on Parvel Money is a “dirty price”: it includes the interest that has built up since the last coupon. We set it once a day, so that you earn the same fixed XIRR whenever you buy, provided that you hold the bond to maturity.',
  },
  {
    id: 2,
    question:
      'How are coupons (interest) paid, and why does the price of a bond fall on certain days?',
    answer:
      'Bonds pay their coupons monthly, quarterly or half-yearly, as the issuer has announced. Each coupon goes to whoever holds the bond on the record date, which lies some time before the payment date, for example fifteen working days.\n\n' +
      'From the record date on, a new buyer no longer receives the coming coupon. The price therefore falls on that day by about the amount of the payout, which makes up for it. Your total XIRR stays the same whether you buy before or after.',
  },
] as const;

/**
 * Composes the legal text for each product mode from three shared statements and wording of its
 * own. A shared statement is edited once and changes in each text that includes it: this one opens
 * the generic and the stocks text. The texts for fd, usstocks and bullion are written out in full,
 * so edits to the constants do not reach them.
 */
const MARKET =
  'Investments in the securities market are subject to market risks. Read all the related documents carefully before investing.';
/**
 * Opens the bonds text and comes second in the generic one, after the market statement. The
 * constants end in a full stop without a space, so the templates have to put the space between
 * them.
 */
const DEBT =
  'Investments in debt securities are subject to risks including delay and/or default in payment. Read all the offer related documents carefully.';
/**
 * Closes the generic, bonds, unlistedEquity and stocks texts. The keys are product modes and not
 * the product codes used elsewhere: it is unlistedEquity here, but unlistedEquities on the home
 * screen's tiles.
 */
const NO_ADVICE =
  'Parvel Money distributes products of third parties. Nothing shown here is investment, legal or tax advice.';

/** One text for each product mode. */
export const disclaimers = {
  generic: `${MARKET} ${DEBT} Returns shown are indicative, before tax, and not guaranteed by Parvel Money. Past performance does not indicate future returns. ${NO_ADVICE}`,
  bonds: `${DEBT} The yield shown is the yield to maturity (XIRR) for an investor who buys at the price shown and holds the bond until maturity, provided that the issuer pays every coupon and the principal on time. A credit rating is an opinion of the rating agency, not a recommendation to buy, and may change at any time. ${NO_ADVICE}`,
  fd: 'Fixed deposits are booked with and held by the bank or NBFC shown. Deposits with banks, including small finance banks, are insured by DICGC up to ₹5 lakh per depositor and bank, principal and interest taken together; deposits with NBFCs are not insured. Interest rates are set by the issuer and may change before you book. Premature withdrawal may reduce the interest. Interest is taxable and TDS may apply. Parvel Money accepts no deposits itself.',
  unlistedEquity: `Unlisted shares are not traded on a stock exchange. They may be hard to sell, their price is based on private transactions, and there is no assurance that the company will ever be listed. Shares bought before an IPO are locked in for 6 months from the date of allotment in the IPO. You may lose all of the money that you invest. ${NO_ADVICE}`,
  stocks: `${MARKET} Unlisted shares are not traded on a stock exchange, may be hard to sell, and may never be listed. Prices shown are indicative. ${NO_ADVICE}`,
  usstocks:
    'Investments in US stocks are made through our partner broker under the Liberalised Remittance Scheme of the RBI and are subject to market risk and to the exchange rate between rupee and dollar. Remittances count towards your yearly LRS limit of USD 250,000, and tax may be collected at source. Securities shown are examples, not recommendations.',
  bullion:
    'Gold and silver are sold and kept by our bullion partner, who stores them in insured vaults in your name. Prices follow the market and may fall. Digital gold and silver are not securities and are not regulated by SEBI or the RBI. GST of 3% is added to purchases. The price for selling is lower than the price for buying.',
};

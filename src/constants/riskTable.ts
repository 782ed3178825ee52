/** The field names are the column headings. */
export interface RiskRow {
  'Types of Risks': string;
  'What do they mean?': string;
  'How have we mitigated them?': string;
}

/** The risk rows of individual bonds, by asset code. */
export const RISK_TABLE: Readonly<Record<string, readonly RiskRow[]>> = {
  lendingkart0: [
    {
      'Types of Risks': 'Credit Risk',
      'What do they mean?':
        'Credit Risk refers to the risk that the issuer may not be able to honour the principal and coupon payments.',
      'How have we mitigated them?':
        'This bond is rated BBB+ with a Positive Outlook by ICRA. The Bond is also secured by way of a charge on loan receivables for 1.1x the outstanding amount of the Bond. There is also a Corporate Guarantee by the holding company, Lendingkart Technologies Private Limited.',
    },
    {
      'Types of Risks': 'Liquidity Risk',
      'What do they mean?':
        'Bonds may not have an active secondary market, making it challenging for investors to sell their holding before the maturity period.',
      'How have we mitigated them?':
        "We offer 'Anytime liquidity' functionality anytime on our platform which ensures investors can liquidate their investments before maturity at a discount of 2% on the value of the Bond.",
    },
  ],
};

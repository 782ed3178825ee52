/*
 * Composes two risk disclosures as ordered lists of typed blocks, with no layout of their own.
 * Both go from the introduction through a comparison and the risks to the disclaimer. Blocks with
 * the same wording are shared constants, so an edit to one changes both texts, while small
 * functions build the paragraphs that differ in part.
 */
import { DIVERSIFICATION_CHART, RISK_RETURN_CHART } from '@/settings/company';

/**
 * `kind` tells the variants apart: after a check on it, TypeScript knows whether `lead` or `uri`
 * exists. The leads below end in a space of their own, so they can stand directly before the text.
 */
export type DisclosureBlock =
  | { kind: 'heading' | 'emphasis' | 'smallPrint'; text: string }
  | { kind: 'paragraph'; lead?: string; text: string }
  /** `text` describes the chart to screen readers. */
  | { kind: 'chart'; uri: string; text: string };

/**
 * An array, unlike the other shared parts, so it must be spread into a list. Spreading copies
 * references: both lists hold the same block objects.
 */
const INTRODUCTION: DisclosureBlock[] = [
  {
    kind: 'heading',
    text: 'Diversification is the key to having a successful investment portfolio.',
  },
  {
    kind: 'paragraph',
    text: 'Nobody can foresee a pandemic, a war, a natural disaster or a spell of high inflation. You can, however, build a portfolio that falls less when such a crisis comes. Alternate assets add the diversification that gives you better returns for the risk you take.',
  },
  {
    kind: 'chart',
    uri: DIVERSIFICATION_CHART,
    text: 'Chart: a diversified portfolio falls less in a crisis than one of shares alone',
  },
];

const RISK_AND_RETURN: DisclosureBlock = {
  kind: 'chart',
  uri: RISK_RETURN_CHART,
  text: 'Chart: the risk and return of alternate assets and of other asset classes',
};

/**
 * Names three risks, so a list that uses it must go on to explain credit, liquidity and fraud, as
 * both do.
 */
const RISKS_HEADING: DisclosureBlock = {
  kind: 'heading',
  text: 'Different types of risk involved: Credit risk, Liquidity risk and Fraud risk',
};

const CREDIT_RISK: DisclosureBlock = {
  kind: 'paragraph',
  lead: 'Credit Risk: ',
  text: 'If the NBFC that issued the bond goes bankrupt, you may not recover your principal. Bankruptcy proceedings take a long time. The longer the tenure of a bond, the greater its credit risk.',
};

/**
 * Kept apart from the next sentence because the asset text puts one about secondary markets
 * between them, while the bond text joins the two directly.
 */
const LOCK_IN = 'Treat every asset on this platform as illiquid and locked in until it matures.';
const SPARE_MONEY = 'Invest only an amount that you will not need in the near term.';

/**
 * Puts one space between the sentences, so each argument needs its own full stop and no space at
 * either end. The lists below call this while the module loads, so it has to be defined above
 * them.
 */
const liquidityRisk = (...sentences: string[]): DisclosureBlock => ({
  kind: 'paragraph',
  lead: 'Liquidity Risk: ',
  text: sentences.join(' '),
});

/**
 * `assets` opens the sentence and governs "may carry", so it must be a capitalised plural: 'Such
 * bonds' gives "Such bonds may carry the risk that…".
 */
const fraudRisk = (assets: string): DisclosureBlock => ({
  kind: 'paragraph',
  lead: 'Fraud Risk: ',
  text: `${assets} may carry the risk that information about the borrowers or the collateral is false. We check every opportunity before we list it, but we do not guarantee any returns or repayment in case of fraud or default.`,
});

const DISCLAIMER: DisclosureBlock = {
  kind: 'smallPrint',
  text: 'Disclaimer: This information is neither advice nor a credit analysis. The information and documents shown on this platform do not constitute investment advice.',
};

/** For bonds and market-linked debentures alike. */
export const ASSET_DISCLOSURE: readonly DisclosureBlock[] = [
  ...INTRODUCTION,
  { kind: 'heading', text: 'Risk and Returns of Alternate Assets compared to Other Asset Classes' },
  RISK_AND_RETURN,
  RISKS_HEADING,
  CREDIT_RISK,
  liquidityRisk(
    LOCK_IN,
    'Even a listed asset may have no active secondary market.',
    SPARE_MONEY,
    'The returns of products such as MLDs are not fully realised before maturity.',
  ),
  {
    kind: 'paragraph',
    text: 'The feature of ‘Anytime Liquidity’ on the platform provides liquidity to investors at a cost.',
  },
  fraudRisk('Bonds and MLDs'),
  {
    kind: 'paragraph',
    lead: 'Other Risks: ',
    text: 'MLDs also carry market risk, because their returns follow the underlying market benchmark and its volatility. However the benchmark moves, your principal is always 100% protected. The underlying market may also rise above the cap (maximum returns) of the MLD, and you earn nothing on that part of the rise.',
  },
  DISCLAIMER,
];

/**
 * Compares bonds with fixed deposits and stresses that they can't be redeemed early. It has no
 * paragraphs on Anytime Liquidity or market risk, and passes only the two shared sentences to
 * liquidityRisk, without those on secondary markets and MLDs.
 */
export const BOND_DISCLOSURE: readonly DisclosureBlock[] = [
  ...INTRODUCTION,
  { kind: 'heading', text: 'Risk and Return reward compared to FD' },
  {
    kind: 'paragraph',
    text: 'Bonds carry risks similar to those of fixed deposits. However, inflation and movements in interest rates may change the value of your investment over time.',
  },
  {
    kind: 'emphasis',
    text: 'Please Note: Investments in Bonds cannot be redeemed before the maturity date of the bond',
  },
  RISK_AND_RETURN,
  RISKS_HEADING,
  CREDIT_RISK,
  liquidityRisk(LOCK_IN, SPARE_MONEY),
  fraudRisk('Such bonds'),
  DISCLAIMER,
];

/*
 * Renders the PDF documents of an asset from its API record, so they show the same figures as the
 * app. documentOf picks a template by name, the template gathers a title and paragraphs, and pdf()
 * turns them into bytes. The helpers drop what a record lacks, which lets bonds, debentures and
 * public issues share the templates.
 */
import type { AssetRecord } from '@/api/bondRecords';
import { type PdfText, pdf } from '../assetHost/pdf';
import { rupees } from '../money';

/** Formats lines such as "ISIN: INE0D5C07017", skipping empty values. */
const facts = (rows: Record<string, string | number | undefined>): string[] =>
  Object.entries(rows)
    .filter(([, value]) => value || value === 0)
    .map(([name, value]) => `${name}: ${value}`);

/**
 * Missing and empty figures disappear through facts, so an issuer without non-performing assets
 * gets no such line. A numeric 0 would stay.
 */
const figures = ({ aum, netWorth, profitAfterTax, gnpa, marketCap }: AssetRecord) =>
  facts({
    'Assets under management': aum,
    'Net worth': netWorth,
    'Profit after tax': profitAfterTax,
    'Non-performing assets': gnpa,
    'Market capitalisation': marketCap,
  });

/**
 * Records without series yield no lines, and withdrawn series are left out.
 */
const seriesTerms = ({ series = [] }: AssetRecord) =>
  series
    .filter(({ isActive }) => isActive)
    .map(
      ({ productName, maxTenure, couponRate, couponType, xirr }) =>
        `Series ${productName}: ${maxTenure} months, coupon ${couponRate}% (${couponType}), yield ${xirr}%`,
    );

/**
 * `whyInvest` is HTML with "|" between the entries. The tags are removed before the split, so
 * "<b>Short loans</b>: A|B" becomes the paragraphs "Short loans: A" and "B".
 */
const strengths = ({ whyInvest = '' }: AssetRecord) => whyInvest.replace(/<[^>]*>/g, '').split('|');

const DOCUMENTS: Record<string, (asset: AssetRecord) => PdfText> = {
  'rating-rationale': (asset) => ({
    title: 'Rating rationale',
    paragraphs: [
      `${asset.issuer}: ${asset.rating ?? 'not rated yet'}`,
      'What speaks for the rating:',
      ...strengths(asset),
      'What could lower it: more overdue payments, less capital, or loans of its own that become scarce or expensive.',
    ],
  }),
  'information-memorandum': (asset) => ({
    title: asset.productType === 'ipo' ? 'Prospectus' : 'Information memorandum',
    paragraphs: [
      `${asset.displayName}`,
      `${asset.description}`,
      ...facts({
        Issuer: asset.issuer,
        ISIN: asset.ISIN,
        'Face value': asset.faceValue && rupees(asset.faceValue),
        Interest: asset.couponType,
        'Repayment of principal': asset.principalRepayment,
        'Maturity (month/day/year)': asset.maturityDate,
        'Security cover': asset.securityCover,
        Rating: asset.rating,
        'Opens (month/day/year)': asset.issueDate,
        'Multiple of the Nifty 50 return': asset.multiplier,
        'Least return in percent': asset.minReturns,
        'Highest return in percent': asset.productType === 'mld' ? asset.maxReturns : undefined,
      }),
      ...seriesTerms(asset),
      'If the issuer cannot pay, you can lose a part of your money or all of it.',
    ],
  }),
  // The key is the file name in the URL without ".pdf"; renaming it breaks links to the document.
  financials: (asset) => ({
    title: 'Financials',
    paragraphs: [`${asset.issuer}`, 'Latest reported figures.', ...figures(asset)],
  }),
  presentation: (asset) => ({
    title: `${asset.issuer}`,
    paragraphs: [`${asset.description}`, ...strengths(asset), ...figures(asset)],
  }),
};

/** Renders an asset's PDF; undefined for an unknown document name. */
export function documentOf(asset: AssetRecord, name: string): Uint8Array<ArrayBuffer> | undefined {
  // The name comes from the URL. Without the hasOwn check, "constructor" would find a function
  // that every object inherits and call it as a template.
  const render = Object.hasOwn(DOCUMENTS, name) ? DOCUMENTS[name] : undefined;
  return render && pdf(render(asset));
}

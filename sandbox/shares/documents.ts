/*
 * Produces the text of the PDF documents about shares: one explainer and an annual report for each
 * year of a company's accounts. No report is stored. `annualReports` derives the file names, and
 * `shareDocument` finds a file by deriving the same names again, so both agree on them by
 * construction.
 */
import type { PdfText } from '../assetHost/pdf';
import { fiscalYear, grouped, newestYear, statements } from './accounts';
import type { Company } from './companies/company';
import { COMPANIES } from './securities';

interface Document {
  title: string;
  /** Relative to "unlisted/equities/documents/". */
  file: string;
}

/**
 * `shareDocument` compares the requested name with exactly this text, so links should use the
 * constant.
 */
export const ABOUT_PREFERENCE_SHARES = 'about-ccps.pdf';

/** The annual reports of a company, newest first. */
export const annualReports = ({ product, accounts }: Company): Document[] =>
  (accounts?.years ?? []).map((_, yearsAgo) => {
    // The position in `years` is the age of the report: 0 is the newest year, 3 the fourth newest.
    const year = fiscalYear(newestYear() - yearsAgo);
    return { title: `Annual report ${year}`, file: `${product}-${year}.pdf` };
  });

const rows = (statement: Record<string, number>) =>
  Object.entries(statement)
    .map(([title, value]) => `${title} ${grouped(value)}`)
    .join('; ');

const preferenceShares: PdfText = {
  title: 'Preference shares (CCPS)',
  paragraphs: [
    'Young companies often raise money by compulsorily convertible preference shares. You hold them in your demat account like any other share.',
    'What is the same: you own a part of the company, and its value rises and falls with the business.',
    'What differs: if the company is sold or wound up, you are paid before the holders of ordinary shares. As a rule you have no vote at the annual meeting.',
    'What happens later: the shares turn into ordinary ones by themselves, at the latest 20 years after they were issued, and always before an IPO. You have nothing to do and nothing to pay for it.',
  ],
};

export function shareDocument(file: string): PdfText | undefined {
  if (file === ABOUT_PREFERENCE_SHARES) return preferenceShares;
  for (const company of COMPANIES) {
    // A company without this file yields -1, and index -1 of an array is undefined, so the loop
    // goes on to the next company. The same index picks the report and the statement, which
    // therefore must both be ordered newest first.
    const yearsAgo = annualReports(company).findIndex((report) => report.file === file);
    const year = company.accounts && statements(company.accounts)[yearsAgo];
    if (!year) continue;
    return {
      title: `Annual report ${fiscalYear(newestYear() - yearsAgo)}`,
      paragraphs: [
        `${company.name} Limited`,
        company.description,
        'All figures are in crores of rupees.',
        `Profit and loss: ${rows(year.profitAndLoss)}.`,
        `Balance sheet at 31 March ${newestYear() - yearsAgo}: ${rows(year.balanceSheet)}.`,
      ],
    };
  }
  return undefined;
}

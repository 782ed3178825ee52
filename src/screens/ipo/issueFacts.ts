import type { AssetRecord } from '@/api/bondRecords';
import { formatDate } from '@/utils/dates';
import { MISSING } from '@/utils/figures';
import { startCase } from '@/utils/text';

/** As the issuer's card and the FAQs write them. */
export function issueFacts(asset: Partial<AssetRecord> = {}) {
  const { issuer, faceValue, issueType, issueDate, rating } = asset;
  return {
    issuer: issuer ?? MISSING,
    faceValue: faceValue ? `₹${faceValue}` : MISSING,
    mode: issueType ? startCase(issueType) : MISSING,
    openDate: formatDate(issueDate, 'MM/DD/YYYY', 'Do MMM YYYY'),
    rating: rating ?? MISSING,
  };
}

import type { RejectRemark } from '@/api/userRecords';

/** The reviewer's reasons, each on a line. Several documents may have been rejected for the same one. */
export const remarkText = (remarks: readonly RejectRemark[] = []): string =>
  [...new Set(remarks.map((remark) => remark.remarks))].filter(Boolean).join('\n');

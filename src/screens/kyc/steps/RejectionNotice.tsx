import type { RejectRemark } from '@/api/userRecords';
import { WarningNotice } from '@/components/common/WarningNotice';

interface Props {
  /** Without any, nothing is shown. */
  remarks?: readonly RejectRemark[];
  /** What the user can do about it. */
  advice: string;
}

/** Says at the top of a step why the reviewer has rejected it. */
export function RejectionNotice({ remarks = [], advice }: Props) {
  if (remarks.length === 0) return null;
  // Several documents may have been rejected for the same reason.
  const lines = new Set([...remarks.map((remark) => remark.remarks), advice]);
  const text = [...lines].filter(Boolean).join('\n');
  return <WarningNotice title="Your KYC has been rejected" text={text} />;
}

import type { RejectRemark } from '@/api/userRecords';
import { WarningNotice } from '@/components/common/WarningNotice';
import { remarkText } from '@/components/kyc/remarkText';

interface Props {
  /** Without any, nothing is shown. */
  remarks?: readonly RejectRemark[];
  /** What the user can do about it. */
  advice: string;
}

/** Says at the top of a step why the reviewer has rejected it. */
export function RejectionNotice({ remarks = [], advice }: Props) {
  if (remarks.length === 0) return null;
  const text = [remarkText(remarks), advice].filter(Boolean).join('\n');
  return <WarningNotice title="Your KYC has been rejected" text={text} />;
}

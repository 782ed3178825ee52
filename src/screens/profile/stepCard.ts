import type { IconName } from '@/assets/glyphs';
import type { KYCStatus, StepStatus } from '@/constants/kyc';
import { GlobalColors } from '@/theme/tokens';

export interface StepProgress {
  /** The subject of the status sentence, such as "Bank". */
  statusTextLabel: string;
  kycStatus: KYCStatus;
  stepStatus: StepStatus;
  rejectionDetails?: readonly { message?: string }[];
}

export function statusIcon({ kycStatus, stepStatus }: StepProgress): {
  name: IconName;
  color: string;
} {
  if (stepStatus === 'REJECTED') return { name: 'octicons:x-circle', color: GlobalColors.red[500] };
  if (kycStatus === 'SUCCESSFUL') {
    return { name: 'octicons:check-circle', color: GlobalColors['emerald-green'][500] };
  }
  return { name: 'octicons:clock', color: GlobalColors['amber-yellow'][500] };
}

export function statusSentence({
  statusTextLabel,
  kycStatus,
  stepStatus,
  rejectionDetails,
}: StepProgress): string {
  if (kycStatus === 'SUCCESSFUL') return `${statusTextLabel} verification is successful`;
  if (stepStatus === 'REJECTED') {
    return rejectionDetails?.[0]?.message || `${statusTextLabel} verification is rejected`;
  }
  if (kycStatus === 'REJECTED' || stepStatus === 'IN_REVIEW' || stepStatus === 'COMPLETED') {
    return `${statusTextLabel} verification under process`;
  }
  return `${statusTextLabel} verification pending`;
}

export const buttonLabel = ({ kycStatus, stepStatus }: StepProgress): string =>
  kycStatus === 'SUCCESSFUL' && stepStatus !== 'REJECTED' ? 'Preview' : 'Update';

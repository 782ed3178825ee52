import type { RejectRemark, ThirdPartyData, UserDocument } from '@/api/userRecords';

export interface KycRecord {
  /** Excludes e-mail address and phone number, which are stored on `Person`. */
  details: ThirdPartyData;
  documents: UserDocument[];
  /** Why the review rejected documents. */
  rejectRemarks: RejectRemark[];
  /** When it was submitted for review; cleared on rejection. */
  submittedAt?: number;
  isApproved: boolean;
}

import type { RejectRemark, ThirdPartyData, UserDocument } from '@/api/userRecords';

export interface KycRecord {
  /** Without e-mail address and phone number, which are the person's. */
  details: ThirdPartyData;
  documents: UserDocument[];
  /** Why the review turned documents down. */
  rejectRemarks: RejectRemark[];
  /** When it was handed in for review; nothing while there is something to correct first. */
  submittedAt?: number;
  isApproved: boolean;
}

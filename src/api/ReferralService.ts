/** The user's own code, and whom they have invited. */
export interface ReferralDetails {
  code?: string;
  referral?: { email?: string }[];
}

interface ReferralStep {
  email?: string;
  /** When. */
  ts?: number;
  type?: string;
  /** "signup" marks the friend's sign-up. */
  subType?: string;
  /** "done" marks a completed step. */
  status?: string;
  data?: { benefitToReferrer?: number; cashbackToOriginal?: number };
}

export interface ReferralActivity extends ReferralStep {
  actions?: ReferralStep[];
}

export interface ReferralActivities {
  activity?: ReferralActivity[];
  totalRewards?: number;
  registered?: number;
  pending?: number;
}

import { family } from '../family';

/** The general referral programme, the waitlist and the milestones. */
export const referrals = family();

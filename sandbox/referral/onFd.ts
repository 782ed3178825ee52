import { family } from '../family';

/** The referral programme for deposits. */
export const depositReferrals = family();

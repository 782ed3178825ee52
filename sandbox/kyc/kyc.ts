import { family } from '../family';

/** Details and documents of a KYC, from the first PAN to the review. */
export const kyc = family();

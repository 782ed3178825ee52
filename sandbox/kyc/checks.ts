import { family } from '../family';

/** Checks of a PAN, a demat or a bank account. */
export const checks = family();

import { family } from '../family';

/** The bullion partner. */
export const bullionPartner = family();

import { family } from '../family';

/** What the main API answers for bonds: signed documents, and bids for public issues. */
export const bondsOnMain = family();

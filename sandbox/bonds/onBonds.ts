import { family } from '../family';

/** Bonds, market-linked debentures and public issues. */
export const bonds = family();

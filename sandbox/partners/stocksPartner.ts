import { family } from '../family';

/** The platform on which US stocks are traded. */
export const stocksPartner = family();

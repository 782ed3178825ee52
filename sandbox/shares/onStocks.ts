import { family } from '../family';

/** Unlisted shares and baskets of them. */
export const shares = family();

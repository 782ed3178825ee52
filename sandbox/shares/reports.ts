import { family } from '../family';

/** Statements of unlisted shares. */
export const reports = family();

import { family } from '../family';

/** Fixed deposits. */
export const deposits = family();

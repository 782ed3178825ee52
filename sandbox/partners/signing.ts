import { family } from '../family';

/** Where documents are signed. */
export const signing = family();

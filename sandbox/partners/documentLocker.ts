import { family } from '../family';

/** Where people share their identity documents. */
export const documentLocker = family();

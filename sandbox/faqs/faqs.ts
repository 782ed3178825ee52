import { family } from '../family';

/** Questions and answers. */
export const faqs = family();

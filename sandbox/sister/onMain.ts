import { family } from '../family';

/** The way over to the sister platform. */
export const sisterJump = family();

import { family } from '../family';

/** The sister platform. */
export const sisterPlatform = family();

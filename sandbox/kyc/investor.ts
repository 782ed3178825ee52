import { family } from '../family';

/** What is known of somebody as an investor: profile, checkpoints, consents. */
export const investor = family();

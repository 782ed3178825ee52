import { family } from '../family';

/** What the app shows somebody as their next step. */
export const userStates = family();

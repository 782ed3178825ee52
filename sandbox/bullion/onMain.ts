import { family } from '../family';

/** How somebody signed in here gets into the bullion partner. */
export const bullionSignIn = family();

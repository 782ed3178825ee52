import type { Found } from '.';

export const debenture: Found = { lives: {} };

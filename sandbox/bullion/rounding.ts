/** Quantities are stored with a precision of 0.1 mg. */
export const toTenthOfMilligram = (grams: number): number => Math.round(grams * 10_000) / 10_000;

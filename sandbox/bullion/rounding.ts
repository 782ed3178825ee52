/** Metal is kept to the tenth of a milligram. */
export const toTenthOfMilligram = (grams: number): number => Math.round(grams * 10_000) / 10_000;

const LAKH = 100_000;

const lakhs = (from: number, to: number, step: number) =>
  Array.from({ length: (to - from) / step + 1 }, (_, index) => (from + index * step) * LAKH);

/**
 * The stops of the amount slider, ₹1 lakh to ₹5 crore. On an even scale, one point of a phone's
 * screen would be ₹2 lakh, and the amounts that most people invest could not be picked.
 */
export const AMOUNTS: readonly number[] = [
  ...lakhs(1, 10, 1),
  ...lakhs(15, 50, 5),
  ...lakhs(60, 100, 10),
  ...lakhs(125, 500, 25),
];

/** A basket of stocks that is bought as one. */
export interface Stack {
  /**
   * Sent back by the form on the page of baskets, so it must be unique.
   */
  id: string;
  name: string;
  idea: string;
  /** Per cent by symbol. */
  weights: Record<string, number>;
}

/**
 * The weights of each basket add up to 100, as in 40 + 35 + 25, and each symbol must be the code
 * of an entry in `COMPANIES`.
 */
export const STACKS: readonly Stack[] = [
  {
    id: 'digital',
    name: 'Digital America',
    idea: 'The companies behind phones, clouds and chips.',
    weights: { HLCN: 40, BVCL: 35, ORSC: 25 },
  },
  {
    id: 'steady',
    name: 'Slow and steady',
    idea: 'Food, freight and banking, which people need in every year.',
    weights: { GVFC: 35, CARF: 30, STPB: 35 },
  },
  {
    id: 'market',
    name: 'Whole market',
    idea: 'Five hundred companies, with some more weight on health.',
    weights: { PRIX: 80, QMSY: 20 },
  },
];

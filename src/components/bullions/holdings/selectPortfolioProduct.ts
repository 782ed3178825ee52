import type { RootState } from '@/store/rootReducer';

/** The product whose tab is selected on the portfolio, by default the first one. */
export const selectPortfolioProduct = ({ bullions }: RootState) =>
  bullions.products.find(({ code }) => code === bullions.activePortfolioTab) ??
  bullions.products[0];

/** The chips of the portfolio tab. */
export type PortfolioType = 'overall' | 'unlistedEquities' | 'fd' | 'bullion' | 'kivo';

export type SetPortfolioType = (type: PortfolioType) => void;

import { overallFigures, type ReturnFigures, shareFigures, type Totals } from './overviewFigures';

const deposits = (invested: number, interest: number, current = invested + interest) => ({
  fdPortfolio: {
    totalInvestedAmount: { amount: invested },
    totalInterestEarned: { amount: interest },
    currentAmount: { amount: current },
  },
});
const shares = (invested: number, profit: number) => ({
  equityPortfolio: {
    INE001: { amountInvested: 1, currentMTM: 1 },
    cumulative: {
      amountInvested: invested,
      profitInAmount: profit,
      currentMTM: invested + profit,
      profitInPerc: -3.251,
    },
  },
});
const metals = (invested: number, returns: number) => ({
  bullionPortfolio: {
    ALL: { invested_amount: invested, returns, current_amount: invested + returns },
  },
});
const figures = (
  invested: number,
  current: number,
  returns: number,
  returnPercent: number,
): ReturnFigures => ({ invested, current, returns, returnPercent });

test.each<[string, Partial<Totals>, ReturnFigures]>([
  ['nothing', {}, figures(0, 0, 0, 0)],
  [
    'every product',
    { ...deposits(10_000, 500), ...shares(5000, 1000), ...metals(5000, -300) },
    figures(20_000, 21_200, 1200, 6),
  ],
  ['a loss', shares(8000, -260), figures(8000, 7740, -260, -3.25)],
  ['gold that was a gift', metals(0, 750), figures(0, 750, 750, 0)],
  [
    'a gain and a loss that cancel out',
    { ...shares(100, 0.3), ...metals(100, -0.1 - 0.2) },
    figures(200, 200, 0, 0),
  ],
  ['interest that was paid out', deposits(1000, 40, 990), figures(1000, 990, 40, -1)],
])('%s', (_, holdings, expected) => {
  const none = { fdPortfolio: {}, equityPortfolio: {}, bullionPortfolio: {} };
  expect(overallFigures({ ...none, ...holdings })).toEqual(expected);
});

test('the return of the shares is the one that their host reports', () => {
  const { equityPortfolio } = shares(8000, -250);
  expect(shareFigures(equityPortfolio)).toEqual(figures(8000, 7750, -250, -3.25));
});

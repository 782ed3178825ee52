import type { Parameter } from './HorizontalScrollableCards';

export const parametersOf = (isAccelerator: boolean): Parameter[] => [
  {
    title: '100% Principal Protection',
    description: isAccelerator
      ? 'At Maturity there will be no loss to your principal'
      : 'Invested principal is 100% protected. i.e. there is no downside risk',
    picture: 'images/webp/marketingProtection.webp',
  },
  {
    title: 'Maturity',
    description: 'The tenor of the investment',
    picture: 'images/webp/marketingMaturity.webp',
  },
  {
    title: 'Underlying Asset',
    description: isAccelerator
      ? 'The Market Benchmark that is used to determine the returns of the MLD'
      : 'The Market Benchmark that is used to determine the returns of the MLD (for e.g. Nifty 50 Index or Nifty 100 Index etc.)',
    picture: 'images/webp/marketingAsset.webp',
  },
  {
    title: isAccelerator ? 'Returns' : 'Payoff',
    description:
      'The return on the MLD which is determined based on the underlying asset. Also referred to as Returns.',
    picture: 'images/webp/marketingPayoff.webp',
  },
  {
    title: 'Liquidity',
    description: 'The ability to liquidate the MLD and convert it into cash before its maturity',
    picture: 'images/webp/marketingliquidity.webp',
  },
];

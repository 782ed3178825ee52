import type { AssetRecord } from '@/api/bondRecords';
import type { Metric } from '@/components/bonds/sections/MetricsGrid';
import { MISSING } from '@/utils/figures';
import { CAP_INFO, FLOOR_INFO, figuresOf } from '../../figures';
import { hasKnownDates, isAccelerator } from '../../variant';

interface VariantTerms {
  capInfo: string;
  floorInfo: string;
  fixing: readonly Metric[];
}

const ACCELERATOR: VariantTerms = {
  capInfo: 'The returns on the MLD cannot exceed 33% irrespective of Nifty 50 index returns.',
  floorInfo: 'The returns on the MLD cannot be below 0% irrespective of Nifty 50 index Returns.',
  fixing: [
    {
      label: 'Initial Observation Date',
      value: '29th Feb 2024\n28th Mar 2024',
      info: 'The Initial Fixing level would be the average of Nifty 50 Index levels on 29th Feb’24 & 28th Mar’24',
    },
    {
      label: 'Final Observation Dates',
      value: '29th Jan 2026\n26th Feb 2026',
      info: 'The Final Fixing level would be the average of Nifty 50 Index levels on 29th Jan’26 & 26th Feb’26',
    },
  ],
};

const BALANCED: VariantTerms = {
  capInfo: CAP_INFO,
  floorInfo: FLOOR_INFO,
  fixing: [
    { label: 'Initial Fixing Date', value: '31st Aug 2023' },
    {
      label: 'Initial Fixing Level',
      value: '19,253.8',
      info: 'For calculating the returns on the MLD, the initial Nifty 50 Index Level to be considered is 19,253.8',
    },
  ],
};

export function mldMetrics(asset: AssetRecord): Metric[] {
  const figures = figuresOf(asset);
  const { capInfo, floorInfo, fixing } = isAccelerator(asset) ? ACCELERATOR : BALANCED;
  return [
    { label: 'Minimum Investment', value: figures.minAmount },
    {
      label: 'Underlying Asset',
      value: 'Nifty 50 Index',
      info: 'This refers to the Market Benchmark (in this case Nifty 50 Index) that is used to determine the returns of the MLD.',
    },
    {
      label: 'Multiplier',
      value: figures.multiplier,
      info: `The returns on the Underlying Asset (in this case Nifty 50 Index) will be multiplied by ${asset.multiplier ?? MISSING}x to arrive at the returns of the MLD.`,
    },
    { label: 'Credit Rating', value: asset.rating ?? MISSING },
    { label: 'Principal Repayment', value: asset.principalRepayment ?? MISSING },
    { label: 'Returns Payout', value: asset.listing ?? MISSING },
    {
      label: 'Maturity Date',
      value: figures.maturity,
      info: `Maturity refers to the tenor of the investment (in this case ${figures.maturity})`,
    },
    { label: 'Max. Returns', value: figures.maxReturns, info: capInfo },
    { label: 'Min. Returns', value: figures.minReturns, info: floorInfo },
    ...(hasKnownDates(asset) ? fixing : []),
  ];
}

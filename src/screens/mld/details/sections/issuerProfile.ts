import type { AssetRecord } from '@/api/bondRecords';
import type { Metric } from '@/components/bonds/sections/MetricsGrid';
import { MLD_DOCUMENTS } from '@/settings/company';
import { MISSING } from '@/utils/figures';
import { hasKnownDates, isAccelerator } from '../../variant';

interface IssuerProfile {
  metrics: readonly Metric[];
  headline: string;
  description?: string;
  issuedOn: string;
  ratedOn: string;
  presentation: string;
}

const ACCELERATOR: IssuerProfile = {
  metrics: [
    { label: 'AUM', value: '₹ 7,941 Crs' },
    { label: 'Net Worth', value: '₹ 3,218 Crs' },
    { label: 'Profit After Tax', value: '₹ 225 Crs' },
    { label: 'GNPA/ NNPA', value: '2.6% / 1.2%' },
  ],
  headline:
    'The 1.5x MLD lets you take part in equity market rallies, with protection against corrections.',
  issuedOn: "1st Feb'24",
  ratedOn: '08-Dec-23',
  presentation: MLD_DOCUMENTS.issuerPresentation,
};

const BALANCED: IssuerProfile = {
  metrics: [
    { label: 'AUM', value: '₹ 6,062 Crs' },
    { label: 'Net Worth', value: '₹ 2,482 Crs' },
    { label: 'Profit Before Tax', value: '₹ 207 Crs' },
    { label: 'GNPA/ NNPA', value: '2.1% / 0.9%' },
  ],
  headline: 'Nature of Business: Diversified NBFC',
  description:
    'The issuer is a lending platform built on technology and data science. It is registered with the RBI as a systemically important NBFC.',
  issuedOn: "11th Aug'23",
  ratedOn: '01-Aug-23',
  presentation: MLD_DOCUMENTS.issuerMemorandum,
};

export const profileOf = (asset: AssetRecord) => (isAccelerator(asset) ? ACCELERATOR : BALANCED);

export function issueFacts(asset: AssetRecord): { label: string; value: string }[] {
  const { trueISIN = '', minReturns = MISSING, maxReturns = MISSING } = asset;
  const { issuedOn, ratedOn } = profileOf(asset);
  return [
    { label: 'ISIN', value: trueISIN },
    { label: 'Original Mode of Issue', value: 'Private Issue' },
    ...(hasKnownDates(asset)
      ? [
          { label: 'Date of Issue', value: issuedOn },
          { label: 'Date of Credit Rating', value: ratedOn },
        ]
      : []),
    { label: 'Coupon', value: 'Floating' },
    { label: 'Yield', value: `Min. Returns ${minReturns}%, Max. Returns ${maxReturns}%` },
    { label: 'Debenture Trustee', value: 'Catalyst Trusteeship' },
  ];
}

/*
 * Maps an asset record to the props of the issuer's card, with the points taken from `issueFacts`
 * and the features from `issuerMetrics`.
 */
import type { AssetRecord } from '@/api/bondRecords';
import { AboutIssuerComponent } from '@/components/ipo/AboutIssuerComponent';
import { MISSING } from '@/utils/figures';
import { issueFacts } from '../issueFacts';
import { issuerMetrics } from './metrics';

interface Props {
  assetDetails: AssetRecord;
}

export function IssuerDetails({ assetDetails }: Props) {
  const { issuer, faceValue, mode, openDate, rating } = issueFacts(assetDetails);
  // `??` replaces just an absent logo or description; an empty description is passed on as it is.
  return (
    <AboutIssuerComponent
      name={issuer}
      logoUrl={assetDetails.descLogoUrl ?? ''}
      description={assetDetails.description ?? MISSING}
      features={issuerMetrics(assetDetails)}
      points={[
        { label: 'Face Value', value: faceValue },
        { label: 'Original Mode of Issue', value: mode },
        { label: 'Issue Open Date:', value: openDate },
        { label: 'Rating', value: rating },
      ]}
    />
  );
}

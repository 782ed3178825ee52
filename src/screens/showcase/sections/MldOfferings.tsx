/*
 * Renders the debenture card twice, once with a full record and once with three fields, to show
 * how it copes when the terms are absent.
 */
import type { AssetRecord } from '@/api/bondRecords';
import { OfferingCard } from '@/screens/mld/landing/sections/OfferingCard';
import { ASSET_HOST } from '@/settings/company';
import { Case } from '../Case';

/**
 * soldOutTxt is text and not a number: this record has '100', while the sparse one below has 'NA'.
 * The amounts and returns, in contrast, are plain numbers.
 */
const ACCELERATOR: AssetRecord = {
  product: 'mld3',
  displayName: "Parvel 1.5x Nifty Accelerator MLD Apr' 26",
  issuer: 'Parvel Financial',
  logoUrl: `${ASSET_HOST}app/images/logos/parvel-financial.png`,
  soldOutTxt: '100',
  multiplier: 1.5,
  maturityDate: '04/03/2026',
  minAmt: 100000,
  rating: 'CRISIL A+ Stable',
  minReturns: 0,
  maxReturns: 33,
};

export default function MldOfferings() {
  return (
    <>
      <Case name="OfferingCard: the 1.5x Nifty debenture, sold out">
        <OfferingCard asset={ACCELERATOR} />
      </Case>
      <Case name="OfferingCard: a balanced debenture without its terms">
        <OfferingCard asset={{ product: 'mld4', displayName: 'Balanced MLD', soldOutTxt: 'NA' }} />
      </Case>
    </>
  );
}

import type { AssetRecord } from '@/api/bondRecords';
import type { ThirdPartyData } from '@/api/userRecords';

/** Where a card's button leads: the sister platform, the RFQ web view or the asset's own page. */
export type Destination = 'kivo' | 'rfq' | 'page';

type Rule = (asset: AssetRecord, user: ThirdPartyData | null) => Destination;

const isOnKivo = ({ source }: AssetRecord) => source === 'kivoeasy';

/** A request for quote needs the user's client code at the exchange. */
const canRequestQuote = ({ userInRfqCug }: AssetRecord, user: ThirdPartyData | null) =>
  userInRfqCug === true && user?.ucc?.bse?.uccCreated === true;

export const bondDestination: Rule = (asset, user) => {
  if (isOnKivo(asset)) return 'kivo';
  return canRequestQuote(asset, user) ? 'rfq' : 'page';
};

/** Unlike for a bond, the RFQ group comes before the sister platform. */
export const mldDestination: Rule = (asset, user) => {
  if (canRequestQuote(asset, user)) return 'rfq';
  return isOnKivo(asset) ? 'kivo' : 'page';
};

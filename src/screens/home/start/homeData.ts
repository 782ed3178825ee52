import type { OfferConfig } from '@/api/bondRecords';
import type { ReferralBanner } from '@/api/ReferralService';
import type { ThirdPartyData } from '@/api/userRecords';

/** Data loaded at start-up for the tabs that isn't held in the store. */
export interface HomeData {
  thirdPartyData: ThirdPartyData | null;
  /** The offers shown on the bond screens. */
  appConf?: OfferConfig;
  referralBanner?: ReferralBanner;
}

export type UpdateHomeData = (changes: Partial<HomeData>) => void;

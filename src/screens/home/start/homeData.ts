import type { ReferralBanner } from '@/api/ReferralService';
import type { ThirdPartyData } from '@/api/userRecords';

/** What the start of the app finds out for the tabs, beside the store's sections. */
export interface HomeData {
  /** Empty until the server has told. */
  userType: string;
  thirdPartyData: ThirdPartyData | null;
  /** The offers that the pages of bonds speak of. */
  appConf: unknown;
  referralBanner?: ReferralBanner;
}

export type ShowHomeData = (found: Partial<HomeData>) => void;

import type { AxiosResponse } from 'axios';
import { FdService } from '@/api/FdService';
import { orNone } from '@/api/orNone';
import {
  type ReferralActivities,
  type ReferralDetails,
  ReferralService,
} from '@/api/ReferralService';
import { fetchReferralLink } from '@/components/referral/fetchReferralLink';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import type { ApiResponse } from '@/http/apiClient';
import { requireSuccess } from '@/http/requireSuccess';

/** A referral programme. Each has its own code, link, friends and rewards. */
export interface Programme {
  fetchDetails(): Promise<ReferralDetails | undefined>;
  fetchActivities(): Promise<ReferralActivities | undefined>;
  fetchLink(): Promise<string | undefined>;
  refer: typeof ReferralService.refer;
  /** The field of an activity's data that holds the user's reward, in rupees. */
  benefit: 'benefitToReferrer' | 'cashbackToOriginal';
  inviteEvent: string;
  shareEvent: string;
}

type Request<Data> = () => Promise<AxiosResponse<ApiResponse<Data>>>;

const dataOf =
  <Data>(request: Request<Data>) =>
  async () =>
    (await requireSuccess(orNone(request()), { allowMissingFlag: true })).data;

export const GENERAL_PROGRAMME: Programme = {
  fetchDetails: dataOf(ReferralService.getReferrals),
  fetchActivities: dataOf(ReferralService.getReferralActivities),
  fetchLink: fetchReferralLink,
  refer: ReferralService.refer,
  benefit: 'benefitToReferrer',
  inviteEvent: ANALYTICS_EVENTS.Bonds_Referral_InviteButtonClick.eventName,
  shareEvent: ANALYTICS_EVENTS.Bonds_Referral_ShareButtonClick.eventName,
};

export const DEPOSIT_PROGRAMME: Programme = {
  fetchDetails: dataOf(FdService.getReferrals),
  fetchActivities: dataOf(FdService.getReferralActivities),
  fetchLink: async () =>
    (await requireSuccess(FdService.getOneLink(), { allowMissingFlag: true })).data?.fd?.oneLink,
  refer: FdService.refer,
  benefit: 'cashbackToOriginal',
  inviteEvent: ANALYTICS_EVENTS.FD_Referral_InviteButtonClick.eventName,
  shareEvent: ANALYTICS_EVENTS.FD_Referral_ShareButtonClick.eventName,
};

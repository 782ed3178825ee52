import { ReferralService } from '@/api/ReferralService';
import { requireSuccess } from '@/http/requireSuccess';

/** The user's link of the general programme. */
export const fetchReferralLink = async (): Promise<string | undefined> =>
  (await requireSuccess(ReferralService.getOneLink(), { allowMissingFlag: true })).data?.bonds
    ?.oneLink;

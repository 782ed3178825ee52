import { useRequest } from '@/hooks/useRequest';
import type { Programme } from './programmes';

/** The user's code, link, friends and rewards. What can't be loaded stays as it was, or empty. */
export function useReferrals({ fetchDetails, fetchActivities, fetchLink }: Programme) {
  const details = useRequest(fetchDetails);
  const activities = useRequest(fetchActivities);
  const link = useRequest(fetchLink);
  const { activity = [], ...insights } = activities.data ?? {};

  return {
    refCode: details.data?.code ?? '',
    link: link.data ?? '',
    friends: details.data?.referral ?? [],
    activities: activity,
    insights,
    reload() {
      void details.reload();
      void activities.reload();
      void link.reload();
    },
  };
}

export type Referrals = ReturnType<typeof useReferrals>;

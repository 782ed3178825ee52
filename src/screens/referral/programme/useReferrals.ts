import { type RequestState, useRequest } from '@/hooks/useRequest';
import { isRefusal } from '@/http/HttpError';
import type { Programme } from './programmes';

/** The user's code, link, friends and rewards. What can't be loaded stays as it was, or empty. */
export function useReferrals({ fetchDetails, fetchActivities, fetchLink }: Programme) {
  const details = useRequest(fetchDetails);
  const activities = useRequest(fetchActivities);
  const link = useRequest(fetchLink);
  const { activity = [], ...insights } = activities.data ?? {};
  const missing = [details, activities].filter(({ data }) => !data);

  return {
    refCode: details.data?.code ?? '',
    link: link.data ?? '',
    friends: details.data?.referral ?? [],
    activities: activity,
    insights,
    /** Of the friends and their activities. */
    state: stateOf(missing),
    reload() {
      void details.reload();
      void activities.reload();
      void link.reload();
    },
  };
}

function stateOf(missing: readonly RequestState<unknown>[]): 'loading' | 'failed' | 'ready' {
  if (missing.some(({ isLoading }) => isLoading)) return 'loading';
  // A refusal takes nothing away that is known, and otherwise counts as none.
  return missing.some(({ error }) => error && !isRefusal(error)) ? 'failed' : 'ready';
}

export type Referrals = ReturnType<typeof useReferrals>;

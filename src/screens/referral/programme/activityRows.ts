import type { ReferralActivity } from '@/api/ReferralService';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { startCase } from '@/utils/text';
import type { Programme } from './programmes';

export interface ActivityRow {
  email: string;
  type: string;
  subType: string;
  isDone: boolean;
  benefit: string;
}

/** The texts of all steps that friends have taken, newest first. */
export function activityRows(
  activities: readonly ReferralActivity[],
  benefit: Programme['benefit'],
): ActivityRow[] {
  const steps = activities.flatMap(({ actions, ...activity }) => {
    const { email, ts } = activity;
    // An activity with actions only groups them.
    return (
      actions?.map((action) => ({
        ...action,
        email: action.email ?? email,
        ts: action.ts ?? ts,
      })) ?? [activity]
    );
  });
  return steps
    .sort((a, b) => (b.ts ?? 0) - (a.ts ?? 0))
    .map(({ email, type = '', subType = '', status, data }) => ({
      email: email || MISSING,
      type: startCase(type) || MISSING,
      subType: startCase(subType) || MISSING,
      isDone: status?.toLowerCase() === 'done',
      benefit: data?.[benefit]
        ? formatRupees(data[benefit], { space: true, decimals: 0 })
        : MISSING,
    }));
}

export const isRegistered = (
  friend: string | undefined,
  activities: readonly ReferralActivity[],
): boolean =>
  activities.some(
    ({ email, subType, status }) => subType === 'signup' && email === friend && status === 'done',
  );

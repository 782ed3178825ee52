/*
 * Turns the timeline of a transaction into steps that are ready to display. Each entry is mapped
 * separately: its status becomes one of four states, and its timestamp becomes a formatted date.
 * The settlement step differs, as it can also show the estimate that is stored on the transaction
 * and not on the step.
 */
import type { UnlistedTimelineStep, UnlistedTransaction } from '@/api/unlistedRecords';
import { formatDate } from '@/utils/dates';
import { MISSING } from '@/utils/figures';

export interface TimelineStep {
  /**
   * The entry's own key in the timeline, which stays unique even if two steps share a title.
   */
  key: string;
  title: string;
  /** "unknown" is any status that the app has no rule for. */
  state: 'success' | 'failed' | 'waiting' | 'unknown';
  /**
   * Formatted texts, possibly none. Only a settlement step can have two, the estimate first.
   */
  dates: string[];
}

const DATE_FORMAT = 'DD MMM YYYY';

function stateOf({ status }: UnlistedTimelineStep): TimelineStep['state'] {
  // Compared before lower-casing, so "FAILED" falls through to "unknown", as the tests expect.
  if (status === 'failed') return 'failed';
  const lowerCase = status?.toLowerCase();
  if (lowerCase === 'success') return 'success';
  // A missing status leaves undefined here and ends as "unknown".
  return lowerCase === 'inprogress' || lowerCase === 'pending' ? 'waiting' : 'unknown';
}

function datesOf(step: UnlistedTimelineStep, estimate: string | undefined): string[] {
  // A missing or empty timestamp skips the formatting and leaves a falsy value, which both
  // branches below test for.
  const date = step.timestamp && formatDate(step.timestamp, 'ISO', DATE_FORMAT);
  if (step.title?.toLowerCase() !== 'order settled') return date ? [date] : [];

  const dates: string[] = [];
  if (estimate) dates.push(`Estimated: ${formatDate(estimate, 'MM/DD/YYYY', DATE_FORMAT)}`);
  // The timestamp of a settlement counts as the actual date only after success. With "inProgress"
  // and an estimate of 03/04/2026 the list is just "Estimated: 04 Mar 2026".
  if (date && stateOf(step) === 'success') dates.push(`Actual: ${date}`);
  return dates;
}

export function timelineSteps({
  timeline = {},
  estimatedSettlementDate,
}: UnlistedTransaction): TimelineStep[] {
  // The defaults cover undefined, not null. Steps keep the insertion order of the timeline's keys,
  // except that integer-like keys come first in ascending order.
  return Object.entries(timeline).map(([key, step = {}]) => ({
    key,
    title: step.title ?? MISSING,
    state: stateOf(step),
    dates: datesOf(step, estimatedSettlementDate),
  }));
}

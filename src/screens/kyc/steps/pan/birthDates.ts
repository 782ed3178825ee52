/*
 * Sets the range of birth dates on offer and lists its years and months as drop-down choices.
 */
import type { Dayjs } from 'dayjs';
import { isWithin, type Limits, yearsWithin } from '@/components/common/dates/calendar';
import type { Choice } from '@/utils/choice';

const MAX_AGE = 130;

/**
 * Both ends count: on 15 June 2026 the range starts at 15 June 1896, so 1896 offers June to
 * December and 2026 January to June.
 */
export const birthDateLimits = (today: Dayjs): Required<Limits> => ({
  min: today.subtract(MAX_AGE, 'year'),
  max: today,
});

export const yearOptions = (limits: Required<Limits>): Choice<number>[] =>
  yearsWithin(limits, limits.max).map((year) => ({ label: String(year), value: year }));

/** The months of the year of `date` that have a day within the limits. */
export const monthOptions = (date: Dayjs, limits: Limits): Choice<number>[] =>
  Array.from({ length: 12 }, (_, month) => date.month(month))
    .filter((month) => isWithin(month, limits, 'month'))
    .map((month) => ({ label: month.format('MMMM'), value: month.month() }));

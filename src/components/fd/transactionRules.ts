/*
 * Turns a booking's raw tenure and status into display text, plus a themed colour for the status.
 */
import type { FdTransaction } from '@/api/FdService';
import { Color, type ThemedColor } from '@/theme/tokens';
import { capitalize, startCase } from '@/utils/text';

/**
 * `Number(undefined)` is NaN, which is not above 0, so missing and zero counts both give an empty
 * part.
 */
const part = (count: string | number | undefined, unit: string) =>
  Number(count) > 0 ? `${count} ${unit}` : '';

/** "2 Years 6 Months". An empty part in the middle keeps its blank. */
export function formatTenure({ years, months, days }: FdTransaction['tenureParsed'] = {}): string {
  return [part(years, 'Years'), part(months, 'Months'), part(days, 'Days')].join(' ').trim();
}

const { warning, success, error } = Color.Text.validation;
/**
 * Keys are finished labels, not raw statuses: "SUCCESS" becomes "Success" before the lookup. A new
 * key must be spelt as `describeStatus` produces it.
 */
const STATUS_COLORS: Readonly<Record<string, ThemedColor>> = {
  Pending: warning,
  Success: success,
  Failed: error,
  Cancelled: error,
};

export function describeStatus(status?: string): { label: string; color: ThemedColor } {
  const label = startCase(capitalize(status));
  return { label, color: STATUS_COLORS[label] ?? Color.Text.mid };
}

import { MISSING } from '@/utils/figures';

/** The server sends the months as "24m" or "24 months". */
export function formatMonths(tenure = ''): string {
  const months = tenure.replace(/m.*/is, '').trim();
  return months ? `${months} months` : MISSING;
}

import type { AssetRecord } from '@/api/bondRecords';
import { parseDate } from '@/utils/dates';
import { FACE_VALUE_NOTE } from '../../figures';
import { FIRST_SERIES_MATURITY } from '../../variant';

const dayOf = (date?: string) => parseDate(date, 'MM/DD/YYYY')?.format('Do MMMM YYYY');

/** Ends the explanations of a balanced debenture's returns. */
export function maturityNote({ maturityDate }: AssetRecord): string {
  const day = dayOf(maturityDate) ?? dayOf(FIRST_SERIES_MATURITY);
  return `${FACE_VALUE_NOTE}\nMaturity Date: ${day}.`;
}

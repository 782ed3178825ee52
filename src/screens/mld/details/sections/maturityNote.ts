import type { AssetRecord } from '@/api/bondRecords';
import { parseDate } from '@/utils/dates';
import { FACE_VALUE_NOTE } from '../../figures';

const FIRST_SERIES_MATURITY = '31st August 2025';

/** Ends the explanations of a balanced debenture's returns. */
export function maturityNote({ maturityDate }: AssetRecord): string {
  const date = parseDate(maturityDate, 'MM/DD/YYYY')?.format('Do MMMM YYYY');
  return `${FACE_VALUE_NOTE}\nMaturity Date: ${date ?? FIRST_SERIES_MATURITY}.`;
}

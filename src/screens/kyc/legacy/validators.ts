import { BIRTH_DATE_FORMATS, parseDate } from '@/utils/dates';

export const isValidName = (name: string): boolean => /^[a-z\s]*$/i.test(name);

/** Whether `value`, written "DD/MM/YYYY", is the same day as `date`. */
export const compareDates = (value: string, date: string): boolean =>
  value === parseDate(date, ['DD/MM/YYYY', ...BIRTH_DATE_FORMATS])?.format('DD/MM/YYYY');

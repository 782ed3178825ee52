import dayjs from 'dayjs';
import type { PanHolder, ThirdPartyData } from '@/api/userRecords';
import { PAN_REGEX } from '@/constants/patterns';
import { BIRTH_DATE_FORMATS, parseDate } from '@/utils/dates';

export const PAN_LENGTH = 10;

export interface PanForm {
  pan: string;
  /** "YYYY-MM-DD", or empty. */
  dob: string;
  income: string;
  gender: string;
}

export const readPanForm = (details: ThirdPartyData = {}): PanForm => ({
  pan: details.pan ?? '',
  dob: parseDate(details.dob, BIRTH_DATE_FORMATS)?.format('YYYY-MM-DD') ?? '',
  income: details.income ?? '',
  gender: details.gender ?? '',
});

/** The calendar opens at today, which can be confirmed by mistake. */
export const isBirthDate = (dob: string) =>
  parseDate(dob, 'YYYY-MM-DD')?.isBefore(dayjs(), 'day') ?? false;

/** `holder` is whom the PAN belongs to, once it has been checked. */
export const isFormValid = (
  { pan, dob, income, gender }: PanForm,
  holder: PanHolder | undefined,
): boolean =>
  PAN_REGEX.test(pan) &&
  isBirthDate(dob) &&
  income !== '' &&
  gender !== '' &&
  holder?.status?.toLowerCase() === 'valid';

import type { ThirdPartyData } from '@/api/userRecords';
import type { Choice } from '@/utils/choice';
import { BIRTH_DATE_FORMATS, formatDate as reformatDate } from '@/utils/dates';
import { MISSING } from '@/utils/figures';
import { findOption, genderOptions, incomeOptions, residentOptions } from './options';

/** A stored date of birth, for display. */
export const formatDate = (dob?: string): string =>
  reformatDate(dob, BIRTH_DATE_FORMATS, 'DD/MM/YYYY');

const labelOf = (options: readonly Choice<string>[], code?: string): string =>
  findOption(options, code)?.label ?? MISSING;

export const getIncomeLabel = (code?: string) => labelOf(incomeOptions, code);
export const getGenderLabel = (code?: string) => labelOf(genderOptions, code);
export const getResidentialLabel = (code?: string) => labelOf(residentOptions, code);

/** A copy of the details with display texts in place of the stored codes. */
export function formatPersonalDetails(details?: ThirdPartyData | null): ThirdPartyData {
  if (!details) return {};
  return {
    ...details,
    dob: formatDate(details.dob),
    income: getIncomeLabel(details.income),
    gender: getGenderLabel(details.gender),
    residentialStatus: getResidentialLabel(details.residentialStatus),
  };
}

import type { ThirdPartyData } from '@/api/userRecords';
import { upperAlphanumeric } from '@/utils/masks';

/** Of a complete number, with the space in its middle. */
const GROUPED_LENGTH = 17;

export const MISMATCH = 'DEMAT number values entered above does not match!';

export interface DematForm {
  /** Both are grouped. */
  demat: string;
  confirmation: string;
}

/** Puts a space after every eight characters. */
export const groupDemat = (text: string): string =>
  upperAlphanumeric(text).replace(/(.{8})(?=.)/g, '$1 ');

export const ungroupDemat = (text: string): string => text.replaceAll(' ', '');

export function readDematForm(details: ThirdPartyData = {}): DematForm {
  const demat = groupDemat(details.demat ?? '');
  return { demat, confirmation: demat };
}

type Entry = 'incomplete' | 'different' | 'confirmed';

export function entryOf({ demat, confirmation }: DematForm): Entry {
  if (demat.length !== GROUPED_LENGTH || confirmation.length !== GROUPED_LENGTH)
    return 'incomplete';
  return demat === confirmation ? 'confirmed' : 'different';
}

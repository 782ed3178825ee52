import type { ThirdPartyData } from '@/api/userRecords';
import { PAN_REGEX } from '@/constants/patterns';
import type { KYCSliceState } from '@/store/userKYC/kycState';
import { BIRTH_DATE_FORMATS, formatDate, parseDate } from '@/utils/dates';

export interface PanForm {
  name: string;
  pan: string;
  /** "DD/MM/YYYY", or empty. */
  dob: string;
}

export const PAN_LENGTH = 10;

const NAME_CORRECTED = 'This is the name on your PAN card. Please check it and verify again.';

export const PAN_FAILURE = 'Something went wrong, unable to verify PAN details.';

/** For a toast, which has no field that tells what the server's message is about. */
export const describePanRefusal = (message: unknown): string =>
  message && typeof message === 'string' ? `Your PAN was not verified: ${message}` : PAN_FAILURE;

export const isValidPAN = (text: string): boolean => PAN_REGEX.test(text);

export const singleSpaces = (text: string): string => text.replace(/\s{2,}/g, ' ');

export const getInitialState = (saved: ThirdPartyData | null): PanForm => ({
  name: saved?.name ?? '',
  pan: saved?.pan ?? '',
  dob: parseDate(saved?.dob, BIRTH_DATE_FORMATS)?.format('DD/MM/YYYY') ?? '',
});

export const validateUserDetails = ({ name, pan, dob }: PanForm) => ({
  name: !name.trim() && 'Name is required',
  pan: pan.trim() ? !isValidPAN(pan) && 'Invalid PAN format' : 'PAN is required',
  dob: !dob && 'Date of Birth is required',
});

/** The message to show while a PAN is being typed. */
export function panFormatMessage(pan: string): string {
  if (pan === '' || isValidPAN(pan)) return '';
  return pan.length < PAN_LENGTH ? 'PAN should be 10 characters long' : 'Invalid PAN format';
}

export const isFormComplete = (form: PanForm, errors: Record<keyof PanForm, string>): boolean =>
  Object.values(form).every((value) => value.trim()) && !Object.values(errors).some(Boolean);

export const isSameForm = (a: PanForm, b: PanForm): boolean =>
  a.name === b.name && a.pan === b.pan && a.dob === b.dob;

export const toPanHolder = ({ name, pan, dob }: PanForm) => ({
  name: name.trim(), // keyboards add a space after a suggested word
  pan,
  dob: formatDate(dob, 'DD/MM/YYYY', 'DD-MM-YYYY'),
});

/** How far the KYC has come decides whether the fields take input, and how they look. */
export function fieldState(
  { kycStatus, kycMode, tpdData }: Pick<KYCSliceState, 'kycStatus' | 'kycMode' | 'tpdData'>,
  pan: string,
) {
  const isFinished = kycStatus === 'SUCCESSFUL' || kycStatus === 'COMPLETED';
  const isRevisited = kycMode === 'PREVIEW' || kycMode === 'EDIT';
  const isSavedPan = isFinished && pan === tpdData?.pan;
  return {
    editable: !isFinished && !isRevisited,
    greyed: isFinished ? kycStatus === 'COMPLETED' && isSavedPan : isRevisited,
    isSavedPan,
  };
}

interface Refusal {
  errors: Partial<PanForm>;
  /** The name in the PAN records, if the typed one differs from it. */
  name?: string;
}

/** Finds the field that the message of a refused check is about. */
export function routePanError(serverMessage: unknown): Refusal {
  const message = typeof serverMessage === 'string' && serverMessage ? serverMessage : PAN_FAILURE;
  if (message.includes('Invalid Name')) {
    const name = /\(([^)]*)\)/.exec(message)?.[1];
    return name ? { name, errors: { name: NAME_CORRECTED } } : { errors: { name: message } };
  }
  return { errors: /Invalid Dob|DOB/.test(message) ? { dob: message } : { pan: message } };
}

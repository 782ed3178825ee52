/*
 * Holds the rules of the address form as pure functions. A saved record is turned into a flat form
 * of strings, compared with later input and turned back for saving. The masks limit what can be
 * typed, the live messages cover lengths during typing, and full validation builds on those
 * messages.
 */
import type { AddressDetails } from '@/api/userRecords';
import { PIN_CODE } from '@/constants/patterns';

export type AddressForm = Record<
  'permanentAddress' | 'locality' | 'city' | 'state' | 'country' | 'pincode',
  string
>;

/**
 * Missing values become empty strings, so the form never holds undefined. Country uses || because
 * an empty stored country should also fall back to India.
 */
export const getInitialState = (saved: AddressDetails | undefined): AddressForm => ({
  permanentAddress: saved?.address ?? '',
  locality: saved?.localityOrPostOffice ?? '',
  city: saved?.districtOrCity ?? '',
  state: saved?.state ?? '',
  country: saved?.country || 'India',
  pincode: saved?.pincode ?? '',
});

export const toAddressDetails = (form: AddressForm): AddressDetails => ({
  address: form.permanentAddress,
  localityOrPostOffice: form.locality,
  districtOrCity: form.city,
  state: form.state,
  country: form.country,
  pincode: form.pincode,
});

/**
 * Compares with the initial form rather than the record, so a missing value equals an empty one,
 * and an untouched form without a saved address is unchanged. Country is left out, as the form
 * doesn't let it be edited.
 */
export function hasAddressChanged(form: AddressForm, saved: AddressDetails | undefined): boolean {
  const stored = getInitialState(saved);
  const compared = ['permanentAddress', 'locality', 'city', 'state', 'pincode'] as const;
  return compared.some((name) => form[name] !== stored[name]);
}

// The masks let Devanagari through as well as Latin letters.
export const localityMask = (text: string): string =>
  text.replace(/[^a-zA-Z0-9\s#\-/,.()\u0900-\u097F]/g, '');

/**
 * Line breaks are removed first because localityMask lets all whitespace through.
 */
export const addressMask = (text: string): string => localityMask(text.replace(/[\r\n]/g, ''));

export const districtMask = (text: string): string => text.replace(/[^a-zA-Z\s\u0900-\u097F]/g, '');

const isBlank = (text: string) => text.trim() === '';
/**
 * Blank text is not too short: an optional locality may stay empty, and a required field gets its
 * own "Please enter" message. Length is taken after trimming, so " 12 MG " counts as 5.
 */
const isShorter = (text: string, length: number) => !isBlank(text) && text.trim().length < length;
const isLonger = (text: string, length: number) => text.trim().length > length;

/** The messages to show while the user is typing. */
export const liveMessages = ({ permanentAddress, locality, city, pincode }: AddressForm) => ({
  permanentAddress: isShorter(permanentAddress, 6) && 'Address should be at least 6 characters',
  locality: isShorter(locality, 3) && 'Locality should be at least 3 characters',
  city: isShorter(city, 2) && 'District should be at least 2 characters',
  pincode: isShorter(pincode, 6) && 'Pin code should be 6 digits',
});

/**
 * Gives each field its first failing message, or false. The order matters for "411 001": its 7
 * characters pass the length check, and the pattern then rejects the space.
 */
export function validateAddressForm(form: AddressForm) {
  const { permanentAddress, locality, city, state, pincode } = form;
  const tooShort = liveMessages(form);
  return {
    permanentAddress:
      (isBlank(permanentAddress) && 'Please enter your address') ||
      tooShort.permanentAddress ||
      (isLonger(permanentAddress, 300) && 'Address should not exceed 300 characters'),
    locality:
      tooShort.locality || (isLonger(locality, 50) && 'Locality should not exceed 50 characters'),
    city:
      (isBlank(city) && 'Please enter your district or city') ||
      tooShort.city ||
      (isLonger(city, 50) && 'District should not exceed 50 characters') ||
      (/[^a-zA-Z\s]/.test(city) && 'District should contain only characters'),
    state: !state && 'Please select your state',
    pincode:
      (isBlank(pincode) && 'Please enter your area pin code') ||
      tooShort.pincode ||
      (!PIN_CODE.test(pincode) && 'Pin code should contain only digits'),
  };
}

/** Whether "Next" is enabled. A stored locality that is too long is reported on pressing it. */
export function isAddressReady(form: AddressForm): boolean {
  // Replacing the locality entry leaves out its maximum length only; the minimum still blocks
  // Next.
  const errors = { ...validateAddressForm(form), locality: liveMessages(form).locality };
  return !Object.values(errors).some(Boolean);
}

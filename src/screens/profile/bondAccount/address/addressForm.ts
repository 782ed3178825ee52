/*
 * Holds the rules of the manual address form: how stored details become form values, which names
 * the two lists offer, and when the form may be sent. `readAddressForm` turns each missing value
 * into an empty string, which is what `isFormValid` later looks for.
 */
import type { AddressDetails, ThirdPartyData, UserDocument } from '@/api/userRecords';
import { COUNTRIES } from '@/constants/countries';
import { INDIAN_STATES } from '@/constants/indianStates';
import { PIN_CODE } from '@/constants/patterns';
import type { Choice } from '@/utils/choice';
import { capitalize } from '@/utils/text';

export type AddressForm = Required<AddressDetails>;

export const readAddressForm = (details?: ThirdPartyData): AddressForm => {
  const saved = details?.addressDetails;
  // India is assumed only when there are no details at all. Details without a country leave it
  // empty, so the user has to choose one.
  return {
    address: saved?.address ?? '',
    localityOrPostOffice: saved?.localityOrPostOffice ?? '',
    districtOrCity: saved?.districtOrCity ?? '',
    state: saved?.state ?? '',
    country: saved?.country ?? (details ? '' : 'India'),
    pincode: saved?.pincode ?? '',
  };
};

/**
 * `capitalize` is applied to each word because it lowers the rest of what it gets: "TAMIL NADU" as
 * a whole would become "Tamil nadu".
 */
const STATE_NAMES = INDIAN_STATES.map(({ name }) => name.split(' ').map(capitalize).join(' '));
const COUNTRY_NAMES = COUNTRIES.map(({ name }) => name);

export const isIndia = (country: string): boolean => country.toLowerCase() === 'india';

/** Includes the chosen name, in the spelling in which it is stored. */
function toOptions(names: readonly string[], chosen: string): Choice<string>[] {
  // Case is ignored, so a stored "kerala" takes the place of "Kerala" instead of appearing beside
  // it. A name that isn't in the list is added at its end.
  const isChosen = (name: string) => name.toLowerCase() === chosen.toLowerCase();
  const options = names.map((name) => (isChosen(name) ? chosen : name));
  if (chosen !== '' && !options.includes(chosen)) options.push(chosen);
  return options.map((name) => ({ label: name, value: name }));
}

export const stateOptions = (chosen: string) => toOptions(STATE_NAMES, chosen);
export const countryOptions = (chosen: string) => toOptions(COUNTRY_NAMES, chosen);

const REQUIRED_DOCUMENTS = ['pan', 'address'];

export const isFormValid = (form: AddressForm, documents: readonly UserDocument[]): boolean =>
  Object.values(form).every(Boolean) &&
  PIN_CODE.test(form.pincode) &&
  REQUIRED_DOCUMENTS.every((required) => documents.some(({ type }) => type === required));

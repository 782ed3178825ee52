import { COUNTRIES, type CountryEntry } from '@/constants/countries';

/** The countries whose name or dialling code contains the text, in any case. */
export function findCountries(text: string): readonly CountryEntry[] {
  const wanted = text.toLowerCase();
  return COUNTRIES.filter(
    ({ name, countryCode }) => name.toLowerCase().includes(wanted) || countryCode.includes(wanted),
  );
}

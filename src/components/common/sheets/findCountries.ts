import { COUNTRIES, type CountryEntry } from '@/constants/countries';

/** Case-insensitive search by country name or dialling code. */
export function findCountries(text: string): readonly CountryEntry[] {
  const query = text.toLowerCase();
  return COUNTRIES.filter(
    ({ name, countryCode }) => name.toLowerCase().includes(query) || countryCode.includes(query),
  );
}

import { COUNTRIES, type CountryEntry } from '@/constants/countries';
import { latinDigits } from '@/utils/masks';

/** Case-insensitive search by country name or dialling code. */
export function findCountries(text: string): readonly CountryEntry[] {
  const query = latinDigits(text).trim().toLowerCase();
  return COUNTRIES.filter(
    ({ name, countryCode }) => name.toLowerCase().includes(query) || countryCode.includes(query),
  );
}

import { latinDigits } from '@/utils/masks';

/** Decimals that a user can type for an amount in rupees and a weight in grams. */
export const AMOUNT_DECIMALS = 2;
export const GRAM_DECIMALS = 5;

/** Cleans up a typed amount or weight. Surplus decimals are cut off, not rounded. */
export function normalizeInput(text: string, decimals = AMOUNT_DECIMALS): string {
  if (text === '') return '';
  const [whole = '', ...rest] = latinDigits(text)
    .replace(/[^\d.]/g, '')
    .split('.');
  if (rest.length > 1) return `${whole}.${rest.join('')}`;
  const integer = whole.replace(/^0+(?=\d)/, '') || '0';
  return rest.length === 0 ? integer : `${integer}.${rest[0]?.slice(0, decimals)}`;
}

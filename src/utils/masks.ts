// What a text field accepts of the text that is typed or pasted: see `mask` of `Field`.

export const digitsOnly = (text: string): string => text.replace(/\D/g, '');

export const lowerCase = (text: string): string => text.toLowerCase();

/** For a PAN, an IFSC code or a demat number. */
export const upperAlphanumeric = (text: string): string =>
  text.replace(/[^a-z0-9]/gi, '').toUpperCase();

/** For an amount or a weight. Surplus decimals are cut off, not rounded. */
export const decimalNumber =
  (decimals: number) =>
  (text: string): string => {
    const [whole = '', ...rest] = text.replace(/Rs\.|[^\d.]/gi, '').split('.');
    const integer = whole.replace(/^0+(?=\d)/, '');
    if (rest.length === 0 || decimals === 0) return integer;
    return `${integer || '0'}.${rest.join('').slice(0, decimals)}`;
  };

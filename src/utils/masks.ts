// What a text field accepts of the text that is typed or pasted: see `mask` of `Field`.

export const digitsOnly = (text: string): string => text.replace(/\D/g, '');

export const lowerCase = (text: string): string => text.toLowerCase();

/** For a PAN, an IFSC code or a demat number. */
export const upperAlphanumeric = (text: string): string =>
  text.replace(/[^a-z0-9]/gi, '').toUpperCase();

// What a text field accepts of the text that is typed or pasted: see `mask` of `Field`.

/** The zeros of the scripts on Indian keyboards. The other digits follow each of them. */
const ZEROS = [...'०০੦૦୦௦౦೦൦۰٠᱐꯰'].map((zero) => zero.charCodeAt(0));

/** Turns digits of other scripts, such as "९৮௭", into 0 to 9. */
export const latinDigits = (text: string): string =>
  text.replace(/[^ -~]/g, (character) => {
    const code = character.charCodeAt(0);
    const zero = ZEROS.find((first) => code >= first && code <= first + 9);
    return zero === undefined ? character : String(code - zero);
  });

export const digitsOnly = (text: string): string => latinDigits(text).replace(/\D/g, '');

/** Copied text carries invisible characters, such as zero-width spaces and marks of direction. */
const BLANKS = /[\s\u00ad\u061c\u180e\u200b-\u200f\u202a-\u202e\u2060-\u206f]/g;

/** For a one-time code or a UPI id: keyboards add a space to what they suggest, or use digits of their own. */
export const withoutSpaces = (text: string): string => latinDigits(text).replace(BLANKS, '');

export const emailAddress = (text: string): string => withoutSpaces(text).toLowerCase();

/** For a PAN, an IFSC code or a demat number. */
export const upperAlphanumeric = (text: string): string =>
  latinDigits(text)
    .replace(/[^a-z0-9]/gi, '')
    .toUpperCase();

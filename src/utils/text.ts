/** For UI keys; not cryptographically secure. */
export function uuid(): string {
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (placeholder) => {
    const random = Math.floor(Math.random() * 16);
    return (placeholder === 'x' ? random : 8 + (random % 4)).toString(16);
  });
}

/** Separates the two-digit country code: "919876543210" becomes "+91 9876543210". */
export function formatPhoneNumber<T>(value: T): T | string {
  if (typeof value !== 'string' || value.length < 3) return value;
  const number = value.startsWith('+') ? value : `+${value}`;
  return `${number.slice(0, 3)} ${number.slice(3)}`;
}

/** Collapses punctuation and whitespace into single spaces. */
export function normalizeSpaces(text: string | null | undefined): string | undefined {
  return text?.replace(/[\s.,!?:;]+/g, ' ').trim();
}

/** The first letters of the first and the last name. */
export function getInitials(name: string | null | undefined): string {
  const [first = '', ...others] = (name ?? '').trim().split(' ');
  const last = others.at(-1) ?? '';
  return `${first.charAt(0)}${last.charAt(0)}`.toUpperCase();
}

export function formatRejectionRemarks(list: { remarks?: string }[] | null | undefined): string {
  return list?.length ? `${list.map(({ remarks }) => remarks).join(', ')}.` : '';
}

/** Like `decodeURIComponent`, but returns malformed input unchanged. */
export function safeDecodeURIComponent(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** Turns an identifier into a heading: "unlistedEquities" becomes "Unlisted Equities". */
export function startCase(name: string): string {
  const words = name.match(/[A-Z]?[a-z]+|[A-Z]+(?![a-z])|\d+/g) ?? [];
  return words.map((word) => word.charAt(0).toUpperCase() + word.slice(1)).join(' ');
}

/** "DAILY plan" becomes "Daily plan". */
export const capitalize = (text = ''): string =>
  text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

/** Cuts a text that is longer than `length`, and marks the cut. */
export const shorten = (text: string, length: number): string =>
  text.length > length ? `${text.slice(0, length)}...` : text;

/** Keeps a single word from standing alone on the last line of a title. */
export const joinLastWords = (title: string): string =>
  title.replace(/( \S+ \S+) (\S+)$/, '$1\u00a0$2');

/** Tells things on a screen apart; not random enough for a secret. */
export function uuid(): string {
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const random = Math.floor(Math.random() * 16);
    return (place === 'x' ? random : 8 + (random % 4)).toString(16);
  });
}

/** Sets the two digits of the country code apart: "919876543210" is "+91 9876543210". */
export function formatPhoneNumber<T>(value: T): T | string {
  if (typeof value !== 'string' || value.length < 3) return value;
  const number = value.startsWith('+') ? value : `+${value}`;
  return `${number.slice(0, 3)} ${number.slice(3)}`;
}

/** A name without punctuation and double spaces. */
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

/** What a part of an address says; a text that was never encoded stays as it is. */
export function decodeAddress(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** The words of a name in code as a heading: "unlistedEquities" becomes "Unlisted Equities". */
export function startCase(name: string): string {
  const words = name.match(/[A-Z]?[a-z]+|[A-Z]+(?![a-z])|\d+/g) ?? [];
  return words.map((word) => word.charAt(0).toUpperCase() + word.slice(1)).join(' ');
}

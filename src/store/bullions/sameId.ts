/** The partner sends ids as texts or numbers. */
export const sameId = (one: string | undefined, other: string | undefined): boolean =>
  String(one) === String(other);

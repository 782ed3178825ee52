import type { PartnerId } from '@/api/bullionRecords';

/** The partner sends ids as texts or numbers. */
export const sameId = (one: PartnerId | undefined, other: PartnerId | undefined): boolean =>
  String(one) === String(other);

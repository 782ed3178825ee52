import type { PartnerId } from '@/api/bullionRecords';

/** The partner sends ids as strings or numbers. */
export const sameId = (a: PartnerId | undefined, b: PartnerId | undefined): boolean =>
  String(a) === String(b);

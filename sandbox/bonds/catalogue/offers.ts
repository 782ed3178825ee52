/*
 * Joins debentures and bonds into one list, rebuilt on each call, and finds an offer by product
 * code.
 */
import { bondOffers } from './bonds';
import { mldOffers } from './mlds';
import type { Offer } from './offer';

export const allOffers = (now = Date.now()): Offer[] => [...mldOffers(now), ...bondOffers(now)];

export const findOffer = (product?: string): Offer | undefined =>
  allOffers().find((offer) => offer.product === product);

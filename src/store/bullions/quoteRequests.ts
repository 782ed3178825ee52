import { watchSignOut } from '@/http/signOutWatch';

interface QuoteRequest {
  /** Side and product. Only the newest request for a key is used. */
  key: string;
  /** An EXECUTE request, whose response starts the countdown. */
  locksPrice: boolean;
  /** Its response is dropped: a newer request replaced it, or the timer was stopped. */
  isStale: boolean;
  /** Whether the user has signed out since the request was sent. */
  hasSignedOut(): boolean;
}

const inFlight = new Set<QuoteRequest>();

export function beginQuoteRequest(key: string, locksPrice: boolean): QuoteRequest {
  for (const earlier of inFlight) {
    if (earlier.key === key) earlier.isStale = true;
    if (earlier.hasSignedOut()) inFlight.delete(earlier);
  }
  const request: QuoteRequest = { key, locksPrice, isStale: false, hasSignedOut: watchSignOut() };
  inFlight.add(request);
  return request;
}

/**
 * Keeps the requests in flight from starting a countdown, and returns whether there were any. Price
 * calculations are not affected.
 */
export function cancelLockRequests(): boolean {
  const cancelled = [...inFlight].filter(({ locksPrice, isStale }) => locksPrice && !isStale);
  for (const request of cancelled) request.isStale = true;
  return cancelled.length > 0;
}

export const endQuoteRequest = (request: QuoteRequest): boolean => inFlight.delete(request);

/** Whether a response is awaited that will be used. */
export const awaitsQuote = (): boolean =>
  [...inFlight].some((request) => !request.isStale && !request.hasSignedOut());

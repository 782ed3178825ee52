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

/** Keeps the requests in flight from starting a countdown. Price calculations are not affected. */
export function cancelLockRequests(): void {
  for (const request of inFlight) {
    if (request.locksPrice) request.isStale = true;
  }
}

/** Returns whether other requests are still in flight. */
export function endQuoteRequest(request: QuoteRequest): boolean {
  inFlight.delete(request);
  return inFlight.size > 0;
}

import { watchSignOut } from '@/http/signOutWatch';

interface QuoteRequest {
  /** What it is about: only the newest request about the same thing counts. */
  topic: string;
  /** An EXECUTE request, whose response starts the countdown. */
  locksPrice: boolean;
  /** Its response is dropped: a newer request replaced it, or the timer was stopped. */
  isOvertaken: boolean;
  /** Whether the user who asked has gone since. */
  wasReset(): boolean;
}

const running = new Set<QuoteRequest>();

export function beginQuoteRequest(topic: string, locksPrice: boolean): QuoteRequest {
  for (const earlier of running) {
    if (earlier.topic === topic) earlier.isOvertaken = true;
    if (earlier.wasReset()) running.delete(earlier);
  }
  const request = { topic, locksPrice, isOvertaken: false, wasReset: watchSignOut() };
  running.add(request);
  return request;
}

/** Keeps the requests in flight from starting a countdown. Price calculations are not affected. */
export function cancelLockRequests(): void {
  for (const request of running) {
    if (request.locksPrice) request.isOvertaken = true;
  }
}

/** Tells whether others are still running. */
export function endQuoteRequest(request: QuoteRequest): boolean {
  running.delete(request);
  return running.size > 0;
}

import { watchReset } from '../lateAnswers';

interface QuoteRequest {
  /** What it is about: only the newest request about the same thing counts. */
  topic: string;
  isOvertaken: boolean;
  /** Whether the user who asked has gone since. */
  wasReset(): boolean;
}

const running = new Set<QuoteRequest>();

export function beginQuoteRequest(topic: string): QuoteRequest {
  for (const earlier of running) {
    if (earlier.topic === topic) earlier.isOvertaken = true;
    if (earlier.wasReset()) running.delete(earlier);
  }
  const request = { topic, isOvertaken: false, wasReset: watchReset() };
  running.add(request);
  return request;
}

/** Tells whether others are still running. */
export function endQuoteRequest(request: QuoteRequest): boolean {
  running.delete(request);
  return running.size > 0;
}

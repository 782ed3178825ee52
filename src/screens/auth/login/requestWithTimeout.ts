import type { AuthResponse } from '@/api/authRequests';
import { isCancelled } from '@/http/HttpError';

const REQUEST_TIMEOUT_MS = 15_000;

export const TIMED_OUT = 'Request timed out. Please check your connection and try again.';

/** Resolves to the response body, or undefined if the request times out or is cancelled. */
export async function requestWithTimeout(
  send: (options: { signal: AbortSignal }) => Promise<{ data: AuthResponse }>,
): Promise<AuthResponse | undefined> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), REQUEST_TIMEOUT_MS);
  try {
    return (await send({ signal: controller.signal })).data;
  } catch (error) {
    if (isCancelled(error)) return undefined;
    throw error;
  } finally {
    clearTimeout(timer);
  }
}

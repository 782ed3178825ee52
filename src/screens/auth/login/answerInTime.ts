import type { HttpError } from '@/http/HttpError';
import type { AuthResponse } from '@/services/session/LoginService';

const PATIENCE = 15_000;

export const TIMED_OUT = 'Request timed out. Please check your connection and try again.';

/** Sends a request that is given up after a while. Answers nothing when that happens. */
export async function answerInTime(
  send: (options: { signal: AbortSignal }) => Promise<{ data: AuthResponse }>,
): Promise<AuthResponse | undefined> {
  const control = new AbortController();
  const timer = setTimeout(() => control.abort(), PATIENCE);
  try {
    return (await send({ signal: control.signal })).data;
  } catch (error) {
    if ((error as HttpError).code === 'cancelled') return undefined;
    throw error;
  } finally {
    clearTimeout(timer);
  }
}

import { withoutPersonalData } from './withoutPersonalData';

/**
 * Use this for all error logging. It logs only the message and status, because third-party errors
 * may include a request with its token. Cancelled requests are not logged.
 */
export function logError(text: string, error: unknown): void {
  const { code, message, response } = (error ?? {}) as {
    code?: unknown;
    message?: unknown;
    response?: { status?: unknown };
  };
  if (code === 'cancelled') return;
  // Phones keep a log that other people can read. A server's message may name the user.
  const reason = withoutPersonalData(String(message ?? error));
  console.error(text, ...[reason, response?.status].filter((part) => part !== undefined));
}

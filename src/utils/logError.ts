/**
 * The one way to write a failure to the console: its message and status, never the failure itself,
 * since failures of outside code may carry a request with its token. A cancelled request is no failure.
 */
export function logError(text: string, error: unknown): void {
  const { code, message, response } = (error ?? {}) as {
    code?: unknown;
    message?: unknown;
    response?: { status?: unknown };
  };
  if (code === 'cancelled') return;
  console.error(
    text,
    ...[message ?? String(error), response?.status].filter((part) => part !== undefined),
  );
}

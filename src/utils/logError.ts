/**
 * The one way to write a failure to the console: its message and status, never the failure itself,
 * since failures of outside code may carry a request with its token.
 */
export function logError(text: string, error: unknown): void {
  const { message, response } = (error ?? {}) as {
    message?: unknown;
    response?: { status?: unknown };
  };
  console.error(
    text,
    ...[message ?? String(error), response?.status].filter((part) => part !== undefined),
  );
}

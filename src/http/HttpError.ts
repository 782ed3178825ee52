import { AxiosError, isCancel } from 'axios';

export type HttpErrorCode =
  'cancelled' | 'timeout' | 'network' | 'status' | 'notSent' | 'badResponse';

export interface HttpErrorResponse {
  status: number;
  headers: Record<string, unknown>;
  data: unknown;
}

const DEFAULT_MESSAGES: Record<HttpErrorCode, string> = {
  cancelled: 'The request was cancelled.',
  timeout: 'This is taking too long. Please check your connection and try again.',
  network: 'Unable to connect. Please check your connection and try again.',
  status: 'Something went wrong. Please try again later.',
  badResponse: 'Something went wrong. Please try again later.',
  notSent: 'Something went wrong. Please try again later.',
};

/**
 * The error that every client rejects with. It never includes the request: the URL, headers and
 * body carry the user's token, and errors end up in logs.
 */
export class HttpError extends Error {
  override readonly name = 'HttpError';

  constructor(
    readonly code: HttpErrorCode,
    readonly response?: HttpErrorResponse,
  ) {
    super(serverMessage(response?.data) ?? DEFAULT_MESSAGES[code]);
  }
}

/** The user-facing message in the response body, if there is one. */
function serverMessage(body: unknown): string | undefined {
  const { message, msg } = (body ?? {}) as { message?: unknown; msg?: unknown };
  return [message, msg].find((text): text is string => typeof text === 'string' && text !== '');
}

export function toHttpError(error: unknown): HttpError {
  if (error instanceof HttpError) return error;
  if (isCancel(error)) return new HttpError('cancelled');
  if (!(error instanceof AxiosError)) return new HttpError('notSent');
  if (error.response) {
    const { status, headers, data } = error.response;
    return new HttpError('status', { status, headers: { ...headers }, data });
  }
  const timedOut = error.code === AxiosError.ECONNABORTED || error.code === AxiosError.ETIMEDOUT;
  return new HttpError(timedOut ? 'timeout' : 'network');
}

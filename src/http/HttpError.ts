import { AxiosError, isCancel } from 'axios';

export type HttpErrorCode =
  'cancelled' | 'timeout' | 'network' | 'status' | 'notSent' | 'badResponse' | 'refused';

export interface HttpErrorResponse {
  status: number;
  headers: Record<string, unknown>;
  data: unknown;
}

const GENERIC_MESSAGE = 'Something went wrong. Please try again later.';

const DEFAULT_MESSAGES: Record<HttpErrorCode, string> = {
  cancelled: 'The request was cancelled.',
  timeout: 'This is taking too long. Please check your connection and try again.',
  network: 'Unable to connect. Please check your connection and try again.',
  status: GENERIC_MESSAGE,
  badResponse: GENERIC_MESSAGE,
  notSent: GENERIC_MESSAGE,
  refused: GENERIC_MESSAGE,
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
    fallback = DEFAULT_MESSAGES[code],
  ) {
    super(serverMessage(response?.data) ?? fallback);
  }
}

/** The user-facing message in the response body, if there is one. A mere code is none. */
export function serverMessage(body: unknown): string | undefined {
  const { message, msg } = (body ?? {}) as { message?: unknown; msg?: unknown };
  return [message, msg].find((text): text is string => typeof text === 'string' && /\D/.test(text));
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

/** The server responded, with `success: false`: see `requireSuccess`. */
export const isRefusal = (error: unknown): error is HttpError =>
  error instanceof HttpError && error.code === 'refused';

/**
 * The request has certainly changed nothing: it was never sent, or the server turned it down. After
 * any other failure it may have been carried out.
 */
export function isTurnedDown(error: unknown): error is HttpError {
  if (!(error instanceof HttpError)) return false;
  const status = error.response?.status ?? 0;
  // With a 408, some frameworks only stop waiting for their own handler.
  const isRejected = status >= 400 && status < 500 && status !== 408;
  return error.code === 'notSent' || isRefusal(error) || isRejected;
}

const TEMPORARY_STATUSES = [401, 408, 429];

/** Turned down whatever it was about, so it says nothing of the order: send it again later. */
export const isTemporary = (error: unknown): boolean =>
  error instanceof HttpError &&
  (error.code === 'notSent' || TEMPORARY_STATUSES.includes(error.response?.status ?? 0));

/** Aborted by us, or by the user's sign-out: there is nothing to report. */
export const isCancelled = (error: unknown): boolean =>
  error instanceof HttpError && error.code === 'cancelled';

/** No response came. That is no fault of what was sent. */
export const isUnanswered = (error: unknown): error is HttpError =>
  error instanceof HttpError && (error.code === 'network' || error.code === 'timeout');

/** For a request whose failures have a fixed text: a lost connection is named all the same. */
export const failureText = (error: unknown, text: string): string =>
  isUnanswered(error) ? error.message : text;

/** A text for the user. Only the message of an `HttpError` is fit for that. */
export const errorMessage = (error: unknown, fallback = GENERIC_MESSAGE): string =>
  (error instanceof HttpError && error.message) || fallback;

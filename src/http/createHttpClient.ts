import axios, { AxiosError, type AxiosInstance, type InternalAxiosRequestConfig } from 'axios';
import { type HttpError, toHttpError } from './HttpError';

export type HttpRequest = InternalAxiosRequestConfig;

interface ClientRules {
  /** Adds what every request of this client carries. A failure here keeps the request from being sent. */
  prepare(request: HttpRequest): Promise<void>;
  /** Hears of a failure before its caller does. */
  onFailure(failure: HttpError, request?: HttpRequest): Promise<void>;
}

export function createHttpClient({ prepare, onFailure }: ClientRules): AxiosInstance {
  const client = axios.create({ timeout: 60_000 });
  client.interceptors.request.use(async (request) => {
    await prepare(request);
    return request;
  });
  client.interceptors.response.use(undefined, async (error: unknown) => {
    const failure = toHttpError(error);
    await onFailure(failure, error instanceof AxiosError ? error.config : undefined);
    throw failure;
  });
  return client;
}

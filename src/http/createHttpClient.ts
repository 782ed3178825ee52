import axios, {
  type AxiosAdapter,
  AxiosError,
  type AxiosInstance,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';
import { Platform } from 'react-native';
import { HttpError, toHttpError } from './HttpError';
import { hasOwnSession, requireOwnSession } from './otherTabs';
import { watchSignOut } from './signOutWatch';

export type HttpRequest = InternalAxiosRequestConfig;

interface ClientHooks {
  /** Adds the client's headers and credentials. If it throws, the request is not sent. */
  prepare(request: HttpRequest): Promise<void>;
  /** Runs before the error reaches the caller. */
  onFailure(failure: HttpError, request?: HttpRequest): Promise<void>;
}

/**
 * Guarantees callers an object: an empty body becomes `{}`, and null or a gateway's error page is a
 * failure. A request for a file or for text opts out by setting `responseType`.
 */
function requireJsonBody(response: AxiosResponse<unknown>): AxiosResponse<unknown> {
  const { config, status, headers, data } = response;
  const expectsJson = (config.responseType ?? 'json') === 'json';
  if (!expectsJson || (typeof data === 'object' && data !== null)) return response;
  if (data === '' && status < 300) return { ...response, data: {} };
  throw new HttpError(status < 300 ? 'badResponse' : 'status', {
    status,
    headers: { ...headers },
    data,
  });
}

const TIME_LIMIT_MS = 60_000;

/**
 * When an iPhone's user returns to the app, iOS has often closed its connections, and finds out only by losing the
 * first requests. It repeats none that has a body, unlike Android. What has a time limit of its own is never
 * repeated: it orders, pays or uploads, or must not arrive late.
 */
const repeatsLostRequests: AxiosAdapter = async (request) => {
  const send = axios.getAdapter(axios.defaults.adapter);
  try {
    return await send(request);
  } catch (error) {
    const isLost = error instanceof AxiosError && error.code === AxiosError.ERR_NETWORK;
    if (!isLost || request.timeout !== TIME_LIMIT_MS) throw error;
    return send(request);
  }
};

const signOutWatches = new WeakMap<HttpRequest, () => boolean>();

/** True once the user for whom the request was sent has signed out, in this tab or another. */
const isAbandoned = async (request?: HttpRequest) =>
  request !== undefined && (!(await hasOwnSession()) || signOutWatches.get(request)?.() === true);

/**
 * A request that completes after its user signed out is treated as cancelled, whatever the
 * response. This stops request chains at sign-out, and prevents a late 401 from signing out the
 * next user.
 */
export function createHttpClient({ prepare, onFailure }: ClientHooks): AxiosInstance {
  const client = axios.create({
    timeout: TIME_LIMIT_MS,
    ...(Platform.OS === 'ios' && { adapter: repeatsLostRequests }),
  });
  client.interceptors.request.use(async (request) => {
    signOutWatches.set(request, watchSignOut());
    // Phones keep responses on their disk, unsealed, under an address that holds the token.
    if (Platform.OS !== 'web') request.headers.set('Cache-Control', 'no-store');
    await prepare(request);
    await requireOwnSession();
    return request;
  });
  client.interceptors.response.use(
    async (response) => {
      if (await isAbandoned(response.config)) throw new HttpError('cancelled');
      return requireJsonBody(response);
    },
    async (error: unknown) => {
      const request = error instanceof AxiosError ? error.config : undefined;
      if (await isAbandoned(request)) throw new HttpError('cancelled');
      const failure = toHttpError(error);
      await onFailure(failure, request);
      throw failure;
    },
  );
  return client;
}

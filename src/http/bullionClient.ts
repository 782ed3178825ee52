import type { AxiosRequestConfig } from 'axios';
import { storage } from '@/platform/storage';
import { environmentOf } from '@/settings/environments';
import { createHttpClient } from './createHttpClient';
import { END_POINT_KEY, onEnvironmentChange, ZEF_ENDPOINT } from './endPoint';
import { HttpError } from './HttpError';
import { watchSignOut } from './signOutWatch';

/** The user's credentials at the bullion partner, which are separate from the app's session. */
interface BullionCustomer {
  userId: string;
  /** Empty until the user is signed in with the partner. */
  accessToken: string;
  refreshToken: string;
}

interface BullionCustomerSource {
  read(): BullionCustomer;
  /** Signs in with the partner, unless there is a token. Never rejects. */
  signIn(): Promise<void>;
  /** Called when the partner rejects this access token. */
  onExpired(accessToken: string): void;
}

let customer: BullionCustomerSource | undefined;

/** This layer can't import the store, so the store injects access to the credentials. */
export function connectBullionCustomer(source: BullionCustomerSource): void {
  customer = source;
}

const SIGNED_OUT: BullionCustomer = { userId: '', accessToken: '', refreshToken: '' };
export const bullionCustomer = (): BullionCustomer => customer?.read() ?? SIGNED_OUT;

let mainBase = ZEF_ENDPOINT;
let partnerBase = '';

async function setEndPoint(): Promise<void> {
  const stored = await storage.getItem(END_POINT_KEY).catch(() => null);
  mainBase = stored || ZEF_ENDPOINT;
  partnerBase = environmentOf(mainBase)?.bullion ?? partnerBase;
}
const ready = setEndPoint();
onEnvironmentChange('bullions', setEndPoint);

const BEARER = 'Bearer ';
/** Requests to other paths sign the user in. */
const NEEDS_TOKEN = /^v1\/bullion\//;

const client = createHttpClient({
  async prepare(request) {
    await ready;
    // Without a base URL the browser would send the request, with its token, to the app's own
    // origin.
    if (!partnerBase) throw new HttpError('notSent');
    request.baseURL = partnerBase;
    if (customer && NEEDS_TOKEN.test(request.url ?? '')) {
      const hasSignedOut = watchSignOut();
      await customer.signIn();
      // The next user's token must not go with this request.
      if (hasSignedOut()) throw new HttpError('cancelled');
      if (!bullionCustomer().accessToken) throw new HttpError('notSent');
    }
    const { accessToken, refreshToken } = bullionCustomer();
    if (!accessToken) return;
    request.headers.set('Authorization', BEARER + accessToken);
    request.headers.set('x-refresh-token', refreshToken);
  },
  async onFailure({ response }, request) {
    const authorization = request?.headers.get('Authorization');
    if (response?.status !== 401 || typeof authorization !== 'string') return;
    customer?.onExpired(authorization.slice(BEARER.length));
  },
});

/** Repeats a request that the partner rejected for its token: it is then sent with a new one. */
async function withValidToken<Response>(send: () => Promise<Response>): Promise<Response> {
  const { accessToken } = bullionCustomer();
  try {
    return await send();
  } catch (error) {
    const hasExpired = accessToken !== '' && bullionCustomer().accessToken !== accessToken;
    const isRejected = error instanceof HttpError && error.response?.status === 401;
    if (hasExpired && isRejected) return send();
    throw error;
  }
}

/** The bullion partner's API. Paths are relative to its base URL; the app's token is never sent. */
export const bullionClient = {
  setEndPoint,
  getWebEndPoint: () => partnerBase,
  /** The main API of the environment that the partner's host was chosen for. */
  getMainEndPoint: () => mainBase,
  get: (path: string, params?: AxiosRequestConfig['params']) =>
    withValidToken(() => client.get<unknown>(path, { params })),
  post: (path: string, body?: object, options?: AxiosRequestConfig) =>
    withValidToken(() => client.post<unknown>(path, body, options)),
};

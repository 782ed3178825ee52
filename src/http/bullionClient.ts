import type { AxiosRequestConfig } from 'axios';
import { storage } from '@/platform/storage';
import { environmentOf } from '@/settings/environments';
import { createHttpClient } from './createHttpClient';
import { END_POINT_KEY, onEnvironmentChange, ZEF_ENDPOINT } from './endPoint';
import { HttpError } from './HttpError';

/** The user's credentials at the bullion partner, which are separate from the app's session. */
interface BullionCustomer {
  userId: string;
  /** Empty until the user is signed in with the partner. */
  accessToken: string;
  refreshToken: string;
}

interface BullionCustomerSource {
  read(): BullionCustomer;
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

const client = createHttpClient({
  async prepare(request) {
    await ready;
    // Without a base URL the browser would send the request, with its token, to the app's own
    // origin.
    if (!partnerBase) throw new HttpError('notSent');
    request.baseURL = partnerBase;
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

/** The bullion partner's API. Paths are relative to its base URL; the app's token is never sent. */
export const bullionClient = {
  setEndPoint,
  getWebEndPoint: () => partnerBase,
  /** The main API of the environment that the partner's host was chosen for. */
  getMainEndPoint: () => mainBase,
  get: (path: string, params?: AxiosRequestConfig['params']) =>
    client.get<unknown>(path, { params }),
  post: (path: string, body?: object, options?: AxiosRequestConfig) =>
    client.post<unknown>(path, body, options),
};

import type { AxiosRequestConfig } from 'axios';
import { storage } from '@/platform/storage';
import { environmentOf } from '@/settings/environments';
import { createHttpClient } from './createHttpClient';
import { END_POINT_KEY, followEnvironment, ZEF_ENDPOINT } from './endPoint';
import { HttpError } from './HttpError';

/** Who the user is at the bullion partner, which knows nothing of the app's own sign-in. */
interface BullionCustomer {
  userId: string;
  /** Empty until they are signed in there. */
  accessToken: string;
  refreshToken: string;
}

interface BullionCustomerRecord {
  read(): BullionCustomer;
  /** The partner no longer takes this access token. */
  onExpired(accessToken: string): void;
}

let customer: BullionCustomerRecord | undefined;

/** The store lies below this client, and hands in who the customer is. */
export function connectBullionCustomer(record: BullionCustomerRecord): void {
  customer = record;
}

const NOBODY: BullionCustomer = { userId: '', accessToken: '', refreshToken: '' };
export const bullionCustomer = (): BullionCustomer => customer?.read() ?? NOBODY;

let mainBase = ZEF_ENDPOINT;
let partnerBase = '';

async function setEndPoint(): Promise<void> {
  const stored = await storage.getItem(END_POINT_KEY).catch(() => null);
  mainBase = stored || ZEF_ENDPOINT;
  partnerBase = environmentOf(mainBase)?.bullion ?? partnerBase;
}
const ready = setEndPoint();
followEnvironment('bullions', setEndPoint);

const BEARER = 'Bearer ';

const client = createHttpClient({
  async prepare(request) {
    await ready;
    // Without a host the browser would send the request, and the token with it, to the app's own.
    if (!partnerBase) throw new HttpError('notSent');
    request.baseURL = partnerBase;
    const { accessToken, refreshToken } = bullionCustomer();
    if (!accessToken) return;
    request.headers.set('Authorization', BEARER + accessToken);
    request.headers.set('x-refresh-token', refreshToken);
  },
  async onFailure({ response }, request) {
    const sent = request?.headers.get('Authorization');
    if (response?.status !== 401 || typeof sent !== 'string') return;
    customer?.onExpired(sent.slice(BEARER.length));
  },
});

/** The bullion partner's API. Paths are below its base; the app's own token never goes there. */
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

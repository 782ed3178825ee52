import { Platform } from 'react-native';
import { APP_VERSION } from '@/constants/appVersion';
import { deviceInfo } from '@/platform/deviceInfo';
import { platformName } from '@/platform/platformName';
import { airship } from '@/platform/sdk/airship';
import { upswingSdk } from '@/platform/sdk/upswingSdk';
import { storage } from '@/platform/storage';
import { createHttpClient, type HttpRequest } from './createHttpClient';
import { ZEF_ENDPOINT } from './endPoint';
import { resetExpiryGuard, sessionExpired } from './expiredSession';
import type { HttpError } from './HttpError';
import { isOwnHost, isSisterPaymentCallback, isUnderBaseUrl } from './ownHosts';
import { storedSession } from './session';

/** Storage key for the sister platform's token. */
export const KIVO_TOKEN_KEY = 'KIVO_TOKEN';

/** The usual response envelope of the main API and the product hosts. */
export interface ApiResponse<Data = unknown> {
  success?: boolean;
  data?: Data;
  /** A user-facing message; in sign-in responses it is a number. */
  message?: string | number;
  msg?: string;
}

// Loaded asynchronously; requests sent earlier carry empty strings.
let userAgent = '';
let deviceId = '';
// Browsers don't allow overriding the user agent.
if (Platform.OS !== 'web') {
  deviceInfo.userAgent().then(
    (value) => {
      userAgent = value;
    },
    () => {},
  );
}
upswingSdk.deviceId().then(
  (id) => {
    deviceId = id;
  },
  () => {},
);

const sentTokens = new WeakMap<HttpRequest, string>();

async function prepare(request: HttpRequest): Promise<void> {
  const { headers, url = '' } = request;
  if (Platform.OS !== 'web') headers.set('User-Agent', userAgent);
  headers.set('x-app-version', APP_VERSION);
  headers.set('x-airship-channel-id', airship.channelId());
  headers.set(platformName === 'android' ? 'aaid' : 'idfv', deviceId);
  headers.set('os', JSON.stringify({ name: platformName, version: deviceInfo.osVersion }));

  const token = (await storedSession())?.token;
  if (token && isOwnHost(url)) {
    if (request.method === 'get') request.params = { ...request.params, token };
    if (request.method === 'post') {
      const bodyToken = isSisterPaymentCallback(url)
        ? await storage.getItem(KIVO_TOKEN_KEY)
        : token;
      request.data = { ...request.data, token: bodyToken };
    }
  }
  const sentToken = request.params?.token ?? request.data?.token;
  if (sentToken) sentTokens.set(request, sentToken);
}

async function onFailure(failure: HttpError, request?: HttpRequest): Promise<void> {
  const unauthorised = failure.response?.status === 401;
  if (!unauthorised || !request?.url || !isUnderBaseUrl(request.url, ZEF_ENDPOINT))
    return resetExpiryGuard();
  // Ignore a 401 for a request that was not sent with the current user's token.
  const currentToken = (await storedSession())?.token;
  const sentToken = sentTokens.get(request);
  if ((sentToken || currentToken) && sentToken !== currentToken) return;
  await sessionExpired(failure);
}

/** The client for the main API, the product hosts and the web platform. */
export const apiClient = createHttpClient({ prepare, onFailure });

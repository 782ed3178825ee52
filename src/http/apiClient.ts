import { Platform } from 'react-native';
import { APP_VERSION } from '@/constants/appVersion';
import { deviceInfo } from '@/platform/deviceInfo';
import { platformName } from '@/platform/platformName';
import { airship } from '@/platform/sdk/airship';
import { upswingSdk } from '@/platform/sdk/upswingSdk';
import { storage } from '@/platform/storage';
import { createHttpClient, type HttpRequest } from './createHttpClient';
import { ZEF_ENDPOINT } from './endPoint';
import { expectExpiry, sessionExpired } from './expiredSession';
import type { HttpError } from './HttpError';
import { NO_TIMEOUT } from './noTimeout';
import { isBelow, isOwnHost, isSisterPaymentCallback } from './ownHosts';
import { storedSession } from './session';

/** Where the sister platform's token is kept. */
export const KIVO_TOKEN_KEY = 'KIVO_TOKEN';

/** What most answers of the main API and the product hosts look like. */
export interface ApiResponse<Data = unknown> {
  success?: boolean;
  data?: Data;
  /** A text for the user; sign-in answers put a number here. */
  message?: string | number;
  msg?: string;
}

// The phone answers these later; requests sent before go out with empty texts.
let userAgent = '';
let deviceId = '';
// A browser sends its own user agent and refuses any other.
if (Platform.OS !== 'web') {
  deviceInfo.userAgent().then(
    (text) => {
      userAgent = text;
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

  // Its address comes with the order, so no function of the API layer can set the option.
  if (isSisterPaymentCallback(url)) request.timeout = NO_TIMEOUT.timeout;

  const token = (await storedSession())?.token;
  if (token && isOwnHost(url)) {
    if (request.method === 'get') request.params = { ...request.params, token };
    if (request.method === 'post') {
      const known = isSisterPaymentCallback(url) ? await storage.getItem(KIVO_TOKEN_KEY) : token;
      request.data = { ...request.data, token: known };
    }
  }
  const sent = request.params?.token ?? request.data?.token;
  if (sent) sentTokens.set(request, sent);
}

async function onFailure(failure: HttpError, request?: HttpRequest): Promise<void> {
  const unauthorised = failure.response?.status === 401;
  if (!unauthorised || !request?.url || !isBelow(request.url, ZEF_ENDPOINT)) return expectExpiry();
  // A 401 for another token, or for none, says nothing about the user who is signed in now.
  const current = (await storedSession())?.token;
  const sent = sentTokens.get(request);
  if ((sent || current) && sent !== current) return;
  await sessionExpired(failure);
}

/** The client under every request to the main API, the product hosts and the web platform. */
export const apiClient = createHttpClient({ prepare, onFailure });

import { apiClient } from '@/http/apiClient';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { NO_TIMEOUT } from '@/http/noTimeout';
import { parseData } from '@/http/parseResponse';
import { environmentOf } from '@/settings/environments';
import { record, text } from '@/utils/schema';

export interface KivoCallback {
  url: string;
  assetCode: string;
}

/** One plain path segment: no query, fragment or encoded separator can follow. */
const ASSET_CODE = /^\w[\w.-]*$/;

/**
 * Accepts only the payment callback of the current environment's sister platform. The URL comes
 * from a web page, and the client adds a token to whatever is posted to one of our hosts.
 */
export function parseKivoCallback(candidate: string): KivoCallback | undefined {
  const host = environmentOf(ZEF_ENDPOINT)?.kivo;
  if (!host || !URL.canParse(candidate)) return undefined;
  const prefix = new URL('zefbonds/pg/callback/', host).href;
  const url = new URL(candidate).href;
  const assetCode = url.slice(prefix.length);
  return url.startsWith(prefix) && ASSET_CODE.test(assetCode) ? { url, assetCode } : undefined;
}

// The client sends the sister platform's token with both reports.

export const reportKivoPayment = ({ url }: KivoCallback, data: object) =>
  apiClient.post(url, data, NO_TIMEOUT).then(parseData(record({ paymentStatus: text })));

/** For a checkout in which nothing was paid. It must not arrive late: it can end a newer order. */
export const reportFailedKivoPayment = ({ url }: KivoCallback, data: object) =>
  apiClient.post(url, data, { timeout: 15_000 });

import type { AxiosRequestConfig } from 'axios';
import { storage } from '@/platform/storage';
import { API_ENDPOINT, type Environment, environmentOf } from '@/settings/environments';
import { apiClient } from './apiClient';
import { END_POINT_KEY, onEnvironmentChange, type ProductClient } from './endPoint';
import { parseEnvelope } from './parseResponse';

/** The header that identifies the product to the server. */
export const productHeader = (product = 'default') => ({ 'x-product': `zefbonds:${product}` });

/**
 * The host of a product client in the current environment. A custom main API also serves the
 * product requests. Requests wait until the stored environment is loaded.
 */
export function createProductHost(
  client: ProductClient,
  host: keyof Pick<Environment, 'main' | 'bonds' | 'stocks' | 'fd'>,
) {
  const hostOf = (mainBase: string) => environmentOf(mainBase)?.[host] || mainBase;
  let base = hostOf(API_ENDPOINT);

  async function setEndPoint(): Promise<void> {
    const stored = await storage.getItem(END_POINT_KEY).catch(() => null);
    if (stored) base = hostOf(stored);
  }
  const ready = setEndPoint();
  onEnvironmentChange(client, setEndPoint);

  return {
    setEndPoint,
    getWebEndPoint: () => base,
    async get(path: string, options?: AxiosRequestConfig) {
      await ready;
      return apiClient.get(base + path, options).then(parseEnvelope);
    },
    async post(path: string, body?: object, options?: AxiosRequestConfig) {
      await ready;
      return apiClient.post(base + path, body, options).then(parseEnvelope);
    },
  };
}

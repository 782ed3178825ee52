import { storage } from '@/platform/storage';
import { ENVIRONMENTS, environmentOf } from '@/settings/environments';
import { ZEF_ENDPOINT } from './endPoint';

const PRODUCT_HOSTS = ['bonds', 'stocks', 'fd'] as const;

/** For a user referred by a product's website, some requests go to that product's host. */
export async function referrerHost(): Promise<string> {
  const referrer = (await storage.getItem('referrer_source')) ?? '';
  const product = PRODUCT_HOSTS.find((host) => host === referrer.toLowerCase());
  return product ? (environmentOf(ZEF_ENDPOINT) ?? ENVIRONMENTS.INDIA)[product] : ZEF_ENDPOINT;
}

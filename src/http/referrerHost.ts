import { storage } from '@/platform/storage';
import { ENVIRONMENTS, environmentOf } from '@/settings/environments';
import { ZEF_ENDPOINT } from './endPoint';

const PRODUCT_HOSTS: Partial<Record<string, 'bonds' | 'stocks' | 'fd'>> = {
  bonds: 'bonds',
  stocks: 'stocks',
  fd: 'fd',
};

/** Some requests of a user whom a product's own page referred go to that product's host. */
export async function referrerHost(): Promise<string> {
  const referrer = (await storage.getItem('referrer_source')) ?? '';
  const product = PRODUCT_HOSTS[referrer.toLowerCase()];
  return product ? (environmentOf(ZEF_ENDPOINT) ?? ENVIRONMENTS.INDIA)[product] : ZEF_ENDPOINT;
}

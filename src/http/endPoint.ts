import { NavigationService } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import { API_ENDPOINT, environmentOf } from '@/settings/environments';

/** Storage key for the main API that staff have switched to for testing. */
export const END_POINT_KEY = 'ZEF_ENDPOINT';

/** The main API in use. Read it at each call: staff can switch environments while the app runs. */
export let ZEF_ENDPOINT = API_ENDPOINT;

export function updateEndPoint(mainBase: string): void {
  ZEF_ENDPOINT = mainBase;
}

const PRODUCT_CLIENTS = ['fd', 'bonds', 'referral', 'bullions', 'unlistedEquity'] as const;
export type ProductClient = (typeof PRODUCT_CLIENTS)[number];
const listeners: Partial<Record<ProductClient, () => Promise<void>>> = {};

/** Product clients cache their own host; this registers the callback that refreshes it. */
export function onEnvironmentChange(client: ProductClient, setEndPoint: () => Promise<void>): void {
  listeners[client] = setEndPoint;
}

function updateProductClients(): void {
  for (const client of PRODUCT_CLIENTS) void listeners[client]?.();
  NavigationService.reset();
}

/** Applies the stored environment. After a switch by staff it also updates the product clients. */
export async function init(switched = false): Promise<void> {
  const stored = await storage.getItem(END_POINT_KEY);
  if (!stored) return;
  updateEndPoint(stored);
  if (switched) setTimeout(updateProductClients, 500);
}

/** The website of the environment in use, if it has one. */
export const getWebEndPoint = (): string | undefined => environmentOf(ZEF_ENDPOINT)?.web;

/** The bonds web app of the environment in use, if it has one. */
export const getWebUrl = (): string | undefined => environmentOf(ZEF_ENDPOINT)?.bondsWeb;

import { NavigationService } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import { API_ENDPOINT, environmentOf } from '@/settings/environments';

/** Where staff keep another environment's main API while they test. */
export const END_POINT_KEY = 'ZEF_ENDPOINT';

/** The main API in use. Read it at each call: staff can switch environments while the app runs. */
export let ZEF_ENDPOINT = API_ENDPOINT;

export function updateEndPoint(mainBase: string): void {
  ZEF_ENDPOINT = mainBase;
}

const PRODUCT_CLIENTS = ['fd', 'bonds', 'referral', 'bullions', 'unlistedEquity'] as const;
export type ProductClient = (typeof PRODUCT_CLIENTS)[number];
const followers: Partial<Record<ProductClient, () => Promise<void>>> = {};

/** Product clients keep a host of their own; they move with the environment through this. */
export function followEnvironment(client: ProductClient, setEndPoint: () => Promise<void>): void {
  followers[client] = setEndPoint;
}

function moveProductClients(): void {
  for (const client of PRODUCT_CLIENTS) void followers[client]?.();
  NavigationService.reset();
}

/** Takes over a stored environment; after a switch by staff the product clients follow. */
export async function init(switched = false): Promise<void> {
  const stored = await storage.getItem(END_POINT_KEY);
  if (!stored) return;
  updateEndPoint(stored);
  if (switched) setTimeout(moveProductClients, 500);
}

/** The web site of the environment in use, if it has one. */
export const getWebEndPoint = (): string | undefined => environmentOf(ZEF_ENDPOINT)?.web;

/** The bonds web app of the environment in use, if it has one. */
export const getWebUrl = (): string | undefined => environmentOf(ZEF_ENDPOINT)?.bondsWeb;

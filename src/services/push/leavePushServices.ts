import { airship } from '@/platform/sdk/airship';
import { cloudMessaging } from '@/platform/sdk/cloudMessaging';
import { storage } from '@/platform/storage';

/** Set from a sign-out until the push token is replaced, which takes a connection. */
const OLD_TOKEN_KEY = 'old-push-token';

let renewal: Promise<void> | undefined;

async function renewToken(): Promise<void> {
  await cloudMessaging.renewToken();
  await storage.removeItem(OLD_TOKEN_KEY);
}

function replaceToken(): Promise<void> {
  renewal ??= renewToken().finally(() => {
    renewal = undefined;
  });
  return renewal;
}

const hasOldToken = async (): Promise<boolean> => (await storage.getItem(OLD_TOKEN_KEY)) !== null;

/** Replaces the push token if the last sign-out couldn't. Rejects as long as that fails. */
export async function replaceOldToken(): Promise<void> {
  if (await hasOldToken()) await replaceToken();
}

/**
 * Whether a push that has just come may be meant for a user who has signed out: a phone that was offline
 * gets those that waited for it. Replaces the token then.
 */
export async function isForLastUser(): Promise<boolean> {
  if (!(await hasOldToken())) return false;
  await replaceToken().catch(() => {});
  return true;
}

/** For a sign-out, as soon as it has cleared storage: the phone may end the app before the last step. */
export const markTokenOld = (): Promise<void> =>
  storage.setItem(OLD_TOKEN_KEY, 'true').catch(() => {});

/**
 * Part of every sign-out. No request takes the push token back from the server, which goes on sending
 * the user's pushes to it.
 */
export function leavePushServices(): void {
  airship.resetContact().catch(() => {}); // `clearSession` does it, too, but not every sign-out has one
  airship.clearNotifications().catch(() => {});
  replaceToken().catch(() => {});
}

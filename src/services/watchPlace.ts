import { navigationRef } from '@/platform/navigation';

/** The current screen, and its tab. Undefined before there is one. */
function currentPlace(): string | undefined {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  if (!route) return undefined;
  const { segment } = (route.params ?? {}) as { segment?: string };
  return `${route.key} ${segment || 'home'}`;
}

/** Returns a function that says whether the user is still on the page of this call. */
export function watchPlace(): () => boolean {
  const place = currentPlace();
  return () => place === undefined || currentPlace() === place;
}

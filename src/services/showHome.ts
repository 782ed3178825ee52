import { navigationRef } from '@/platform/navigation';
import type { RouteName, RouteParams } from './routeParams';

/** Resets the stack to the home screen, so that back can't return to the sign-in. */
export function showHome(params?: RouteParams['HomeScreen']): void {
  navigationRef.reset({ index: 0, routes: [{ name: 'HomeScreen' satisfies RouteName, params }] });
}

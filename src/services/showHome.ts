import { navigationRef } from '@/platform/navigation';
import type { RouteParams } from './routeParams';

/** Home becomes the only screen: there is no way back into a sign-in. */
export function showHome(params?: RouteParams['HomeScreen']): void {
  navigationRef.reset({ index: 0, routes: [{ name: 'HomeScreen', params }] });
}

import { NavigationService, navigationRef } from '@/platform/navigation';
import { ROUTES } from './routes';

export const routeNames = (): string[] => ROUTES.map(({ name }) => name).sort();

/** Opens any registered route from the console or a test; some routes have no button. */
export function openScreen(name: string, params?: object): void {
  const route = ROUTES.find((candidate) => candidate.name === name);
  if (!route) {
    throw new Error(`Unknown route "${name}". Registered routes: ${routeNames().join(', ')}`);
  }
  if (route.needs && !(route.needs in (params ?? {}))) {
    throw new Error(`"${name}" needs the parameter "${route.needs}".`);
  }
  if (!navigationRef.isReady()) throw new Error('The navigator is not mounted yet.');
  NavigationService.navigate(name, params);
}

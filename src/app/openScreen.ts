import { NavigationService, navigationRef } from '@/platform/navigation';
import { ROUTES } from './routes';

/** Every route, with the parameter without which it doesn't open. */
export const listRoutes = () => ROUTES.map(({ name, needs }) => ({ name, needs }));

/** Opens any registered route from the console or a test; some routes have no button. */
export function openScreen(name: string, params?: object): void {
  const names: string[] = ROUTES.map((route) => route.name).sort();
  if (!names.includes(name)) {
    throw new Error(`Unknown route "${name}". Registered routes: ${names.join(', ')}`);
  }
  if (!navigationRef.isReady()) throw new Error('The navigator is not mounted yet.');
  NavigationService.navigate(name, params);
}

import { useNavigation } from '@react-navigation/native';
import type { RouteName } from '@/services/routeParams';

/** Checks whether this build has a screen, so that links to missing ones can be hidden. */
export function useHasScreen(): (name: RouteName) => boolean {
  const names: readonly string[] = useNavigation().getState()?.routeNames ?? [];
  return (name) => names.includes(name);
}

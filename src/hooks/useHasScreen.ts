import { useNavigation } from '@react-navigation/native';

/** Checks whether this build has a screen, so that links to missing ones can be hidden. */
export function useHasScreen(): (name: string) => boolean {
  const names: readonly string[] = useNavigation().getState()?.routeNames ?? [];
  return (name) => names.includes(name);
}

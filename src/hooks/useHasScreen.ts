import { useNavigation } from '@react-navigation/native';

/** Tells which screens this version of the app has. What leads to any other one is left out. */
export function useHasScreen(): (name: string) => boolean {
  const names: readonly string[] = useNavigation().getState()?.routeNames ?? [];
  return (name) => names.includes(name);
}

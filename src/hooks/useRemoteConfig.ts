import type { AppData } from '@/store/appData';
import { useAppSelector } from '@/store/store';

/** One key of the remote configuration. Its schema, and so its type, is in `store/appData.ts`. */
export function useRemoteConfig<Key extends keyof AppData>(key: Key): AppData[Key] | undefined {
  return useAppSelector(({ appData }) => appData.appData?.[key]);
}

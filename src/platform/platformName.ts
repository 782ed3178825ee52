import { Platform } from 'react-native';
import { BROWSER_PLATFORM } from '@/settings/device';

export type PlatformName = 'android' | 'ios';

/** Use this for every Android-or-iOS check: the browser build counts as one of the two. */
export const platformName: PlatformName =
  Platform.OS === 'ios' ? 'ios' : Platform.OS === 'web' ? BROWSER_PLATFORM : 'android';

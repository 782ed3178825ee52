import type { DeviceInfo } from './deviceInfo';
import { platformName } from './platformName';

// The build puts app.config.ts here, where expo-constants would read it too, at ten times the size.
const { version } = JSON.parse(process.env.APP_MANIFEST ?? '{}');

/** A browser counts as a current phone of the kind that the build names. */
export const deviceInfo: DeviceInfo = {
  appVersion: version ?? '',
  osVersion: platformName === 'ios' ? '18.0' : 35,
  model: 'Browser',
  hasNotch: false,
  userAgent: async () => navigator.userAgent,
};

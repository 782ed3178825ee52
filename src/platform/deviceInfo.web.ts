import type { DeviceInfo } from './deviceInfo';
import { platformName } from './platformName';

// The build inlines app.config.ts here. expo-constants reads the same value, but is ten times the
// size.
const { version } = JSON.parse(process.env.APP_MANIFEST ?? '{}');

/** The browser reports itself as a recent phone of the platform that the build is set to. */
export const deviceInfo: DeviceInfo = {
  appVersion: version ?? '',
  osVersion: platformName === 'ios' ? '18.0' : 35,
  model: 'Browser',
  hasNotch: false,
  userAgent: async () => navigator.userAgent,
};

/*
 * Works out the app's version once, when the module loads, so every importer reads the same value.
 */
import { deviceInfo } from '@/platform/deviceInfo';
import { threePartVersion } from '@/utils/version';

export const APP_VERSION = threePartVersion(deviceInfo.appVersion);

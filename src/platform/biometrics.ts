import {
  AuthenticationType,
  authenticateAsync,
  cancelAuthenticate,
  getEnrolledLevelAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import { AppState } from 'react-native';
import { platformName } from './platformName';
import { whenInForeground } from './whenInForeground';

export interface AuthenticationResult {
  success: boolean;
  error?: unknown;
}

const SENSOR_NAMES = {
  android: { fingerprint: 'Fingerprint', face: 'Face Unlock', iris: 'Iris' },
  ios: { fingerprint: 'Touch ID', face: 'Face ID', iris: 'Optic ID' },
};

/** Anybody who holds an unlocked iPhone can forbid it, so that must not take the lock away. */
const isFaceIdForbidden = async (): Promise<boolean> =>
  platformName === 'ios' &&
  !(await hasHardwareAsync()) &&
  (await getEnrolledLevelAsync()) !== SecurityLevel.NONE;

/**
 * The platform's name for the sensor; empty if there is none or nothing is enrolled. "Passcode" if the app may
 * not use the sensor.
 */
export async function sensorType(): Promise<string> {
  if (await isFaceIdForbidden()) return 'Passcode';
  if (!(await isEnrolledAsync())) return '';
  const types = await supportedAuthenticationTypesAsync();
  const names = SENSOR_NAMES[platformName];
  if (types.includes(AuthenticationType.FINGERPRINT)) return names.fingerprint;
  if (types.includes(AuthenticationType.FACIAL_RECOGNITION)) return names.face;
  return types.includes(AuthenticationType.IRIS) ? names.iris : '';
}

/** Android ignores a prompt if the app is just being left, and then refuses every later one. */
let mayBeIgnored = false;
AppState.addEventListener('change', (state) => {
  if (state === 'background') mayBeIgnored = true;
});

/** Allows the device PIN, pattern or passcode as a fallback. */
export async function authenticate(message: string): Promise<AuthenticationResult> {
  await whenInForeground();
  // Only then: a second press would close the prompt that the first has just opened.
  if (platformName === 'android' && mayBeIgnored) {
    mayBeIgnored = false;
    await cancelAuthenticate();
  }
  return authenticateAsync({ promptMessage: message, disableDeviceFallback: false });
}

import {
  AuthenticationType,
  authenticateAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import { platformName } from './platformName';

export interface AuthenticationResult {
  success: boolean;
  error?: unknown;
}

const SENSOR_NAMES = {
  android: { fingerprint: 'Fingerprint', face: 'Face Unlock', iris: 'Iris' },
  ios: { fingerprint: 'Touch ID', face: 'Face ID', iris: 'Optic ID' },
};

/** The platform's name for the sensor; empty if there is none or nothing is enrolled. */
export async function sensorType(): Promise<string> {
  if (!(await isEnrolledAsync())) return '';
  const types = await supportedAuthenticationTypesAsync();
  const names = SENSOR_NAMES[platformName];
  if (types.includes(AuthenticationType.FINGERPRINT)) return names.fingerprint;
  if (types.includes(AuthenticationType.FACIAL_RECOGNITION)) return names.face;
  return types.includes(AuthenticationType.IRIS) ? names.iris : '';
}

/** Allows the device PIN, pattern or passcode as a fallback. */
export function authenticate(message: string): Promise<AuthenticationResult> {
  return authenticateAsync({ promptMessage: message, disableDeviceFallback: false });
}

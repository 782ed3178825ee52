import { type AuthenticationResult, authenticate, sensorType } from '@/platform/biometrics';
import { platformName } from '@/platform/platformName';

export const BiometricsService = {
  /** The sensor's name; empty if the device has none or the lookup fails. */
  getSensorType: (): Promise<string> => sensorType().catch(() => ''),

  /** Asks for the sensor or the phone's own PIN or passcode, so it also works if the sensor has gone. */
  async check(): Promise<AuthenticationResult> {
    const sensor = await BiometricsService.getSensorType();
    const key = sensor && sensor !== 'Passcode' ? `${sensor} or Passcode` : 'Passcode';
    const message =
      platformName === 'android'
        ? 'Unlock to use Parvel Money'
        : `${key} is required to open Parvel Money`;
    return authenticate(message).catch((error) => ({ success: false, error }));
  },
};

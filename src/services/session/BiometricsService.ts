import { type AuthenticationResult, authenticate, sensorType } from '@/platform/biometrics';
import { platformName } from '@/platform/platformName';

export const BiometricsService = {
  /** The sensor's name; empty if the device has none or the lookup fails. */
  getSensorType: (): Promise<string> => sensorType().catch(() => ''),

  async check(): Promise<AuthenticationResult> {
    const sensor = await BiometricsService.getSensorType();
    if (!sensor) return { success: false };
    const message =
      platformName === 'android'
        ? 'Unlock to use Parvel Money'
        : `${sensor} or Passcode is required to open Parvel Money`;
    return authenticate(message).catch((error) => ({ success: false, error }));
  },
};

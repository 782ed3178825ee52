import type { AuthenticationResult } from './biometrics';
import { addDeviceControls, simulatedSetting } from './simulator/deviceControls';

const sensor = simulatedSetting('sensor', '');
addDeviceControls({ setSensor: sensor.set });

export const sensorType = async (): Promise<string> => sensor.get();

export async function authenticate(message: string): Promise<AuthenticationResult> {
  const { showSystemPrompt } = await import('./simulator/systemPrompt');
  const choice = await showSystemPrompt({
    title: sensor.get(),
    message,
    icon: 'fingerprint',
    choices: ['Touch the sensor', 'Cancel'],
  });
  return choice === 'Touch the sensor'
    ? { success: true }
    : { success: false, error: 'user_cancel' };
}

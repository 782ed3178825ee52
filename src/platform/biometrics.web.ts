import type { AuthenticationResult } from './biometrics';
import { deviceFact, offerOnDevice } from './deviceControls';

const sensor = deviceFact('sensor', '');
offerOnDevice({ setSensor: sensor.set });

export const sensorType = async (): Promise<string> => sensor.get();

export async function authenticate(message: string): Promise<AuthenticationResult> {
  const { askPerson } = await import('./systemPrompt');
  const choice = await askPerson({
    title: sensor.get(),
    message,
    sign: 'fingerprint',
    choices: ['Touch the sensor', 'Cancel'],
  });
  return choice === 'Touch the sensor'
    ? { success: true }
    : { success: false, error: 'user_cancel' };
}

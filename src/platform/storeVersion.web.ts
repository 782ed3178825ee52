import { isSandbox } from '@/settings/build';
import { ENVIRONMENTS } from '@/settings/environments';
import { addDeviceControls, simulatedSetting } from './simulator/deviceControls';
import type { StoreVersion } from './storeVersion';

const isNeeded = simulatedSetting('store-update', false);
addDeviceControls({ offerStoreUpdate: (isOffered = true) => isNeeded.set(isOffered) });

export async function checkStoreVersion(): Promise<StoreVersion> {
  if (!isSandbox) throw new Error('No store holds the app for browsers.');
  return { isNeeded: isNeeded.get(), storeUrl: ENVIRONMENTS.PROD.web };
}

export function closeApp(): void {}

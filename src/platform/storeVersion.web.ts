import { isSandbox } from '@/settings/build';
import { ENVIRONMENTS } from '@/settings/environments';
import { deviceFact, offerOnDevice } from './deviceControls';
import type { StoreVersion } from './storeVersion';

const isNeeded = deviceFact('store-update', false);
offerOnDevice({ offerStoreUpdate: (isOffered = true) => isNeeded.set(isOffered) });

export async function checkStoreVersion(): Promise<StoreVersion> {
  if (!isSandbox) throw new Error('No store holds the app for browsers.');
  return { isNeeded: isNeeded.get(), storeUrl: ENVIRONMENTS.PROD.web };
}

export function closeApp(): void {}

import type { BullionSubscription } from '@/api/bullionRecords';
import { getActiveBullionSubscriptions } from '@/store/bullions/holdings';
import { store } from '@/store/store';

/** Resolves with nothing if the partner's list couldn't be loaded. Cards and pages show it, too. */
export async function loadSipList(): Promise<readonly BullionSubscription[] | undefined> {
  const isLoaded = await store.dispatch(getActiveBullionSubscriptions());
  return isLoaded ? store.getState().bullions.activeSubscriptions : undefined;
}

import { markSignOut } from '@/http/signOutWatch';
import { clearCookies } from '@/platform/cookies';
import { NavigationService } from '@/platform/navigation';
import { platformName } from '@/platform/platformName';
import { storage } from '@/platform/storage';
import { clearAllReducers } from '@/store/rootReducer';
import { persistor, store } from '@/store/store';

/** Removes everything that the app keeps on the device. */
export async function wipeDevice(): Promise<void> {
  markSignOut();
  const keys = await storage.getAllKeys();
  if (keys.length > 0) {
    await (platformName === 'android' ? storage.clear() : storage.multiRemove(keys));
  }
  await clearCookies();
}

/**
 * The end of every sign-out: nothing of the user stays on the device, in the store or on screen.
 * Every step runs, whatever became of the one before; the first failure is thrown afterwards.
 */
export async function endSession(showLogin: () => void = NavigationService.reset): Promise<void> {
  const steps = [wipeDevice, () => store.dispatch(clearAllReducers()), persistor.purge, showLogin];
  const failures: unknown[] = [];
  for (const step of steps) {
    try {
      await step();
    } catch (error) {
      failures.push(error);
    }
  }
  if (failures.length > 0) throw failures[0];
}

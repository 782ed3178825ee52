import { markSignOut } from '@/http/signOutWatch';
import { deleteLeftovers } from '@/platform/leftovers';
import { whenLayersStandStill } from '@/platform/movingLayers';
import { NavigationService } from '@/platform/navigation';
import { platformName } from '@/platform/platformName';
import { upswingSdk } from '@/platform/sdk/upswingSdk';
import { storage } from '@/platform/storage';
import { clearWebData } from '@/platform/webData';
import { clearAllReducers } from '@/store/rootReducer';
import { persistor, store } from '@/store/store';
import { BranchService } from '../BranchService';
import { JOURNAL_KEY } from '../journal/entries';
import { leavePushServices, markTokenOld } from '../push/leavePushServices';

/**
 * Clears storage, apart from the journal of what moves money, and all that the user's sessions with
 * other sites and with the deposit partner have left: the next user must not get into those.
 */
export async function wipeDevice(): Promise<void> {
  markSignOut();
  upswingSdk.logout();
  BranchService.logout();
  const keys = await storage.getAllKeys();
  const unwanted = keys.filter((key) => key !== JOURNAL_KEY);
  if (unwanted.length > 0) {
    const canClearAll = platformName === 'android' && unwanted.length === keys.length;
    await (canClearAll ? storage.clear() : storage.multiRemove(unwanted));
  }
  await markTokenOld();
  deleteLeftovers();
  await clearWebData();
}

/**
 * The last stage of every sign-out: clears the device, the store and the navigation stack. Every
 * step runs even if an earlier one fails; the first error is thrown at the end.
 */
export async function endSession(showLogin: () => void = NavigationService.reset): Promise<void> {
  const steps = [
    wipeDevice,
    leavePushServices,
    whenLayersStandStill, // the user may just have opened one
    () => store.dispatch(clearAllReducers()),
    persistor.purge,
    showLogin,
  ];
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

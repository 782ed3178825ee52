import { isContactVerified } from '@/http/session';
import { watchSignOut } from '@/http/signOutWatch';
import { holdResultToasts } from '@/platform/toast';
import { store } from '@/store/store';
import { createEmitter } from '@/utils/createEmitter';

let isLocked = false;
let releaseToasts: (() => void) | undefined;
const lockChanges = createEmitter<void>();

/** Locked from the start of the app until the biometric lock is gone, or known not to be needed. */
export function setLocked(locked: boolean): void {
  isLocked = locked;
  releaseToasts?.();
  releaseToasts = locked ? holdResultToasts() : undefined;
  lockChanges.emit();
}

/** False while the app is locked, and for a signed-in user whose contact details are unverified. */
export function hasAccess(): boolean {
  const { session } = store.getState().session;
  return !isLocked && (!session?.token || isContactVerified(session));
}

/** Calls the listener whenever `hasAccess` may have changed. Returns the unsubscribe function. */
export function onAccessChange(listener: () => void): () => void {
  const subscriptions = [lockChanges.subscribe(listener), store.subscribe(listener)];
  return () => {
    for (const unsubscribe of subscriptions) unsubscribe();
  };
}

function runWhen(isReady: () => boolean, callback: () => void): void {
  if (isReady()) {
    callback();
    return;
  }
  const hasSignedOut = watchSignOut();
  const unsubscribe = onAccessChange(() => {
    if (!hasSignedOut() && !isReady()) return;
    unsubscribe();
    if (!hasSignedOut()) callback();
  });
}

/** Runs the callback now, or once the app is unlocked. A sign-out cancels it. */
export const whenUnlocked = (callback: () => void): void => runWhen(() => !isLocked, callback);

/** Runs the callback now, or once the user has access. A sign-out cancels it. */
export const whenAccessible = (callback: () => void): void => runWhen(hasAccess, callback);

import { isContactVerified } from '@/http/session';
import { watchSignOut } from '@/http/signOutWatch';
import { store } from '@/store/store';
import { createEmitter } from '@/utils/createEmitter';

let isLocked = false;
const lockChanges = createEmitter<void>();

/** Locked from the start of the app until the biometric lock is gone, or known not to be needed. */
export function setLocked(locked: boolean): void {
  isLocked = locked;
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

function runWhen(isReady: () => boolean, job: () => void): void {
  if (isReady()) {
    job();
    return;
  }
  const hasLeft = watchSignOut();
  const unsubscribe = onAccessChange(() => {
    if (!hasLeft() && !isReady()) return;
    unsubscribe();
    if (!hasLeft()) job();
  });
}

/** Runs the job now, or once the lock is gone. A sign-out drops it. */
export const whenUnlocked = (job: () => void): void => runWhen(() => !isLocked, job);

/** Runs the job now, or once the user has access. A sign-out drops it. */
export const whenAccessible = (job: () => void): void => runWhen(hasAccess, job);

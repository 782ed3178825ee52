import { createEmitter } from '@/utils/createEmitter';

let signOuts = 0;
const changes = createEmitter<void>();

/** Called when a sign-out begins, and again when the store is reset at its end. */
export function markSignOut(): void {
  signOuts += 1;
  changes.emit();
}

/** For what must end at once. Returns the unsubscribe function. */
export const onSignOut = changes.subscribe;

/** Returns a function that says whether the user has signed out since this call. */
export function watchSignOut(): () => boolean {
  const start = signOuts;
  return () => signOuts !== start;
}

/** Waits, and resolves with whether the user is still signed in. No unmounting cancels it. */
export async function waitSignedIn(delayMs: number): Promise<boolean> {
  const hasSignedOut = watchSignOut();
  await new Promise((resolve) => setTimeout(resolve, delayMs));
  return !hasSignedOut();
}

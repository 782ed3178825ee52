import { useSyncExternalStore } from 'react';
import { createEmitter } from '@/utils/createEmitter';

/** A cancellation ends the bids for all series of an application. */
const applications = new Set<string>();
const changes = createEmitter<void>();

export const useIsBeingCancelled = (application: string): boolean =>
  useSyncExternalStore(changes.subscribe, () => applications.has(application));

/** Outlasts the page, whose bids can be shown again meanwhile. */
export async function whileCancelling(
  application: string,
  task: () => Promise<unknown>,
): Promise<void> {
  if (applications.has(application)) return;
  applications.add(application);
  changes.emit();
  try {
    await task();
  } finally {
    applications.delete(application);
    changes.emit();
  }
}

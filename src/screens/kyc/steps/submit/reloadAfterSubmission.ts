import { watchSignOut } from '@/http/signOutWatch';
import { store } from '@/store/store';
import { fetchKYCState } from '@/store/userKYC/operations';
import { SUCCESS_MS } from '../step';

/** The longest that the user is kept in the wizard after a submission. */
export const SUBMITTED_MS = 2500;

const delay = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * Reloads the KYC state once the success sheet has been seen, and resolves when that has ended or
 * the time is up. The timers can't belong to the step: the reload unmounts it.
 */
export async function reloadAfterSubmission(): Promise<void> {
  const hasSignedOut = watchSignOut();
  const reload = delay(SUCCESS_MS).then(async () => {
    if (!hasSignedOut()) await store.dispatch(fetchKYCState());
  });
  await Promise.race([reload, delay(SUBMITTED_MS)]);
}

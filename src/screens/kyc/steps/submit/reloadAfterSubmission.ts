import { waitSignedIn } from '@/http/signOutWatch';
import { reloadAfterKycChange } from '@/services/reloadKycState';
import { takesTooLong } from '@/utils/takesTooLong';
import { SUCCESS_MS } from '../step';

/** The longest that the user is kept in the wizard after a submission. */
export const SUBMITTED_MS = 2500;

/**
 * Reloads the KYC state once the success sheet has been seen, and resolves when that has ended or
 * the time is up. The timers can't belong to the step: the reload unmounts it.
 */
export async function reloadAfterSubmission(): Promise<void> {
  const reload = waitSignedIn(SUCCESS_MS).then(async (isSignedIn) => {
    if (isSignedIn) await reloadAfterKycChange();
  });
  await takesTooLong(reload, SUBMITTED_MS);
}

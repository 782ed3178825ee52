/*
 * Asks the server for one user state and reduces the answer to a boolean.
 */
import { UserService } from '@/api/UserService';
import { USER_STATES } from '@/constants/checkpoints';
import { productHeader } from '@/http/productHost';

/** Whether the user may buy bonds. */
export async function fetchIsApproved(pan: string, email: string): Promise<boolean> {
  const { data } = await UserService.getUserStates({
    headers: productHeader(),
    data: { pan, email, ...USER_STATES.OB_USER_APPROVED },
  });
  // A response without results counts as not approved, but a failed request rejects.
  return Boolean(data.success && data.results?.obUserApproved);
}

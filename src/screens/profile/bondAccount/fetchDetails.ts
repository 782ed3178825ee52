import { UserService } from '@/api/UserService';
import type { ThirdPartyData } from '@/api/userRecords';
import { logFailure } from '@/http/logFailure';
import { requireSuccess } from '@/http/requireSuccess';

/** The stored details; empty for a user who hasn't saved any. */
export async function fetchDetails(): Promise<ThirdPartyData> {
  try {
    return (await requireSuccess(UserService.getThirdPartyData())).data ?? {};
  } catch (error) {
    logFailure('GET ThirdPartyData (Error):', error);
    throw error;
  }
}

import { UserService } from '@/api/UserService';
import type { ThirdPartyData } from '@/api/userRecords';
import { logAndRethrow } from '@/http/logFailure';
import { loadUnchanged } from '@/store/userKYC/changes';

/** The stored details; empty for a user who has none. */
export async function fetchDetails(): Promise<ThirdPartyData> {
  const { data } = await loadUnchanged(UserService.getThirdPartyData).catch(
    logAndRethrow('GET ThirdPartyData (Error):'),
  );
  return data.data ?? {};
}

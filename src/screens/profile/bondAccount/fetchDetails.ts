import { UserService } from '@/api/UserService';
import type { ThirdPartyData } from '@/api/userRecords';
import { logAndRethrow } from '@/http/logFailure';
import { loadCurrent } from '@/store/userKYC/changes';

/** The stored details; empty for a user who has none. */
export async function fetchDetails(): Promise<ThirdPartyData> {
  const { data } = await loadCurrent(UserService.getThirdPartyData).catch(
    logAndRethrow('GET ThirdPartyData (Error):'),
  );
  return data.data ?? {};
}

import { type ApiResponse, apiClient } from '@/http/apiClient';
import { ZEF_ENDPOINT } from '@/http/endPoint';
import { platformName } from '@/platform/platformName';

interface SavedToken extends ApiResponse {
  result?: { email?: string; userId?: string };
}

export const UserService = {
  /** From now on the server reaches the user on this phone. */
  saveFcmToken: ({ fcmToken }: { fcmToken: string }) =>
    apiClient.post<SavedToken>(`${ZEF_ENDPOINT}readInbox/saveFcmToken`, {
      fcmToken,
      Platform: platformName,
    }),
};

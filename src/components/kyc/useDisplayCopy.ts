import { UserService } from '@/api/UserService';
import { useRequest } from '@/hooks/useRequest';
import { logError } from '@/utils/logError';

async function fetchDisplayCopy(fileName: string): Promise<string> {
  try {
    return (await UserService.downloadUserDoc(fileName)).base64Uri;
  } catch (error) {
    logError('Error downloading document for display:', error);
    throw error;
  }
}

/** Downloads a stored file as a data URI. A failure is only logged. */
export const useDisplayCopy = (fileName = '', enabled = true) =>
  useRequest(fetchDisplayCopy, [fileName], { enabled: enabled && fileName !== '' });

/*
 * Loads the documents stored for a PAN and gives the caller a way to reload them; the list is
 * empty until a response has arrived.
 */
import { UserService } from '@/api/UserService';
import { useRequest } from '@/hooks/useRequest';
import { logAndRethrow } from '@/http/logFailure';

const fetchDocuments = async (pan: string) =>
  (
    await UserService.getUserDocsWithPan(pan).catch(
      logAndRethrow('POST GetUserDocsWithPAN (Error):'),
    )
  ).data.data ?? [];

/** The user's uploaded documents. */
export function useUserDocuments(pan = '', enabled = true) {
  const { data = [], reload } = useRequest(fetchDocuments, [pan], { enabled });
  return { documents: data, reload };
}

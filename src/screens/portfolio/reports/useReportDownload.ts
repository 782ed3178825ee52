import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { ApiResponse } from '@/http/apiClient';
import { errorMessage, HttpError, isCancelled } from '@/http/HttpError';
import { requireSuccess } from '@/http/requireSuccess';
import { showAlert } from '@/platform/alert';
import { openUrl } from '@/platform/links';
import { isWebUrl } from '@/platform/views/webUrl';
import { logError } from '@/utils/logError';

type ReportRequest = Promise<{ data: ApiResponse<string> }>;

/** Opens the report outside the app, or says why there is none, unless the user has left. */
async function openReport(request: ReportRequest, fallback: string, hasLeft: () => boolean) {
  try {
    const { data: url = '' } = await requireSuccess(request, { fallback });
    if (hasLeft()) return;
    // Other schemes would let server data start another app.
    if (!isWebUrl(url)) throw new HttpError('badResponse', undefined, fallback);
    await openUrl(url);
  } catch (error) {
    if (isCancelled(error) || hasLeft()) return;
    logError('Report (Error):', error);
    showAlert('Error', errorMessage(error, fallback));
  }
}

/** Several reports can be downloaded at the same time. */
export function useReportDownload(
  fallback: string,
): [download: (request: ReportRequest) => Promise<void>, isDownloading: boolean] {
  const navigation = useNavigation();
  const [pending, setPending] = useState(0);

  async function download(request: ReportRequest) {
    setPending((count) => count + 1);
    await openReport(request, fallback, () => !navigation.isFocused());
    setPending((count) => count - 1);
  }
  return [download, pending > 0];
}

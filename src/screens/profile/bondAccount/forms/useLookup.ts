import { useEffect } from 'react';
import { useRequest } from '@/hooks/useRequest';
import type { ApiResponse } from '@/http/apiClient';
import { failureText, isCancelled } from '@/http/HttpError';
import { showToast } from '@/platform/toast';
import { text } from '@/utils/schema';

interface LookupResult<Data> {
  data?: Data;
  /** The server's remark on a text that it has accepted. */
  message: string;
  /** Empty if the server has accepted the text. */
  error: string;
}

/** `failure` is the error of a refusal without a message, and of a failed request. */
async function lookUp<Data>(
  request: Promise<{ data: ApiResponse<Data> }>,
  failure: string,
): Promise<LookupResult<Data>> {
  try {
    const { success, data, message } = (await request).data;
    const remark = text(message) ?? '';
    return success
      ? { data, message: remark, error: '' }
      : { data, message: '', error: remark || failure };
  } catch (error) {
    if (isCancelled(error)) throw error;
    return { message: '', error: failureText(error, failure) };
  }
}

/**
 * Has the server look up a text, unless that is empty. The result always belongs to the current
 * text. An error is shown as a toast too.
 */
export function useLookup<Data>(
  send: (text: string) => Promise<{ data: ApiResponse<Data> }>,
  value: string,
  failure: string,
): LookupResult<Data> | undefined {
  const { data: result } = useRequest((sent: string) => lookUp(send(sent), failure), [value], {
    enabled: value !== '',
  });
  const error = result?.error;
  useEffect(() => {
    if (error) showToast('error', error);
  }, [error]);
  return result;
}

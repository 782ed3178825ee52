import { useRef } from 'react';
import { useRequest } from '@/hooks/useRequest';
import type { CheckResult } from './applicantRequests';

/** Has the server check a field's text. A result counts only while the field holds that text. */
export function useCheck(
  check: (text: string) => Promise<CheckResult>,
  text: string,
  enabled: boolean,
) {
  const lastRequest = useRef<Promise<CheckResult>>(undefined);
  const awaitedRequest = useRef<Promise<CheckResult>>(undefined);
  function send(checkedText: string) {
    lastRequest.current = check(checkedText);
    return lastRequest.current;
  }
  const { data, isLoading, reload } = useRequest(send, [text], { enabled });
  const result = enabled && !isLoading ? data : undefined;

  return {
    result,
    hasPassed: result !== undefined && !result.error,
    isRunning: isLoading,
    /** Waits for a running check. Sends it again if it didn't pass, or has been waited for before. */
    settle() {
      const mustSend = isLoading ? awaitedRequest.current === lastRequest.current : result?.error;
      const response = mustSend ? reload() : isLoading ? lastRequest.current : result;
      awaitedRequest.current = lastRequest.current;
      return response;
    },
  };
}

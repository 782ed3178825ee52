/*
 * Finds the bank and branch of an IFSC code while it is being typed. A request runs only for a
 * well-formed code once `enabled` is set. Failures are also shown as a toast, and unanswered
 * requests are repeated after a pause.
 */
import { useEffect, useEffectEvent } from 'react';
import { UserService } from '@/api/UserService';
import { useRequest } from '@/hooks/useRequest';
import { failureText, isCancelled, isUnanswered } from '@/http/HttpError';
import { showToast } from '@/platform/toast';
import { ifscTypingError, isIfscCode } from './bankForm';

const LOOKUP_FAILED = 'Error validating IFSC code';
const RETRY_MS = 3000;

async function lookUp(code: string) {
  const { success, data, message } = (await UserService.ifscValidator(code)).data;
  // A refusal is returned, not thrown, so it appears under the field without a toast or a retry.
  if (!success) return { refusal: String(message || 'Invalid IFSC code') };
  return { bankDetails: { bank: data?.bank || '--', branch: data?.branch || '--' } };
}

/** Looks up a well-formed code. The result always belongs to the current `code`. */
export function useIfscLookup(code: string, enabled: boolean) {
  const { data, error, isLoading, reload } = useRequest(lookUp, [code], {
    enabled: enabled && isIfscCode(code),
  });

  const failure = error && !isCancelled(error) ? failureText(error, LOOKUP_FAILED) : undefined;
  useEffect(() => {
    if (failure) showToast('error', failure);
  }, [failure]);

  // The button waits for the bank's name, so nothing that the user could press would try again.
  const lost = isUnanswered(error) && !isLoading ? error : undefined;
  const retry = useEffectEvent(() => void reload());
  // Each new unanswered error starts one timer; the cleanup stops it when the error goes away or
  // the screen unmounts.
  useEffect(() => {
    if (!lost) return;
    const timer = setTimeout(() => retry(), RETRY_MS);
    return () => clearTimeout(timer);
  }, [lost]);

  return {
    bankDetails: data?.bankDetails,
    error: failure ?? data?.refusal ?? ifscTypingError(code),
    isLoading: isLoading && !failure,
  };
}

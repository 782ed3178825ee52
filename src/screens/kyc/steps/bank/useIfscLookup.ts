import { useEffect } from 'react';
import { UserService } from '@/api/UserService';
import { useRequest } from '@/hooks/useRequest';
import { failureText, isCancelled } from '@/http/HttpError';
import { showToast } from '@/platform/toast';
import { ifscTypingError, isIfscCode } from './bankForm';

const LOOKUP_FAILED = 'Error validating IFSC code';

async function lookUp(code: string) {
  const { success, data, message } = (await UserService.ifscValidator(code)).data;
  if (!success) return { refusal: String(message || 'Invalid IFSC code') };
  return { bankDetails: { bank: data?.bank || '--', branch: data?.branch || '--' } };
}

/** Looks up a well-formed code. The result always belongs to the current `code`. */
export function useIfscLookup(code: string, enabled: boolean) {
  const { data, error, isLoading } = useRequest(lookUp, [code], {
    enabled: enabled && isIfscCode(code),
  });

  const failure = error && !isCancelled(error) ? failureText(error, LOOKUP_FAILED) : undefined;
  useEffect(() => {
    if (failure) showToast('error', failure);
  }, [failure]);

  return {
    bankDetails: data?.bankDetails,
    error: failure ?? data?.refusal ?? ifscTypingError(code),
    isLoading,
  };
}

import { useRef, useState } from 'react';
import { useTimeout } from '@/hooks/useTimeout';
import { HttpError } from '@/http/HttpError';
import { getRecaptchaConfig } from '@/http/recaptchaConfig';
import { showToast } from '@/platform/toast';
import { Recaptcha as Challenge, type RecaptchaHandle } from '@/platform/views/Recaptcha';
import type { RecaptchaFailure } from '@/platform/views/RecaptchaFrame';
import { SUPPORT_EMAIL } from '@/settings/company';

interface Callbacks<Action> {
  onVerify?(verified: { action: Action; captchaToken: string }): void;
  /** The challenge ended without a token. Only an expired one is repeated automatically. */
  onFailure?(): void;
}

const OPEN_DELAY_MS = 100;
const RETRY_DELAY_MS = 1500;

const FAILURE_MESSAGE = `Something went wrong. Please try again later. If you continue to face this issue please write to us at ${SUPPORT_EMAIL}`;

const MESSAGES: Record<RecaptchaFailure, string | undefined> = {
  unreachable: new HttpError('network').message,
  timeout: new HttpError('timeout').message,
  silent: FAILURE_MESSAGE,
  closed: undefined,
};

/**
 * Google's invisible bot check, run before every OTP request. `onVerify` receives the token with
 * the action it was requested for. The screen must render `Recaptcha`, which takes up no space.
 * Only one challenge runs at a time: a new action replaces `pendingAction`, which then never runs.
 */
export function useRecaptcha<Action extends string>({ onVerify, onFailure }: Callbacks<Action>) {
  const { siteKey, baseUrl } = getRecaptchaConfig();
  const recaptchaRef = useRef<RecaptchaHandle>(null);
  const request = useRef<{ action: Action }>(undefined);
  const isRunning = useRef(false);
  const [pendingAction, setPendingAction] = useState<Action>();
  const schedule = useTimeout();

  const setRunning = (running: boolean) => {
    isRunning.current = running;
    setPendingAction(running ? request.current?.action : undefined);
  };
  const fail = (message?: string) => {
    setRunning(false);
    if (message) showToast('error', message);
    onFailure?.();
  };

  const open = () => {
    if (!recaptchaRef.current) return fail(FAILURE_MESSAGE);
    try {
      recaptchaRef.current.open();
    } catch {
      fail(FAILURE_MESSAGE);
    }
  };

  const openRecaptcha = (action: Action) => {
    if (!siteKey || !baseUrl) return;
    request.current = { action };
    setRunning(true);
    // An open challenge may deliver its token first; opening another would repeat the action.
    schedule(() => isRunning.current && open(), OPEN_DELAY_MS);
  };

  const failAndRetry = () => {
    const expired = request.current;
    fail(FAILURE_MESSAGE);
    schedule(() => {
      // If the user has pressed the button again meanwhile, a retry would send a second code.
      if (!expired || request.current !== expired) return;
      setRunning(true);
      open();
    }, RETRY_DELAY_MS);
  };

  const verify = (captchaToken: string) => {
    setRunning(false);
    if (request.current) onVerify?.({ ...request.current, captchaToken });
  };

  const Recaptcha = (
    <Challenge
      ref={recaptchaRef}
      siteKey={siteKey}
      baseUrl={baseUrl}
      onVerify={verify}
      onError={(failure) => fail(MESSAGES[failure])}
      onExpire={failAndRetry}
    />
  );
  return {
    Recaptcha,
    openRecaptcha,
    loading: pendingAction !== undefined,
    pendingAction,
    recaptchaRef,
  };
}

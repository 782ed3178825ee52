import { useRef, useState } from 'react';
import { useTimeout } from '@/hooks/useTimeout';
import { getRecaptchaConfig } from '@/http/recaptchaConfig';
import { showToast } from '@/platform/toast';
import { Recaptcha as Challenge, type RecaptchaHandle } from '@/platform/views/Recaptcha';
import { SUPPORT_EMAIL } from '@/settings/company';

interface Callbacks<Action> {
  onVerify?(verified: { action: Action; captchaToken: string }): void;
  /** The challenge ended without a token. After an error it is retried automatically. */
  onFailure?(): void;
}

const OPEN_DELAY_MS = 100;
const RETRY_DELAY_MS = 1500;
const CHALLENGE_TIMEOUT_MS = 30_000;

const FAILURE_MESSAGE = `Something went wrong. Please try again later. If you continue to face this issue please write to us at ${SUPPORT_EMAIL}`;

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
  const [key, setKey] = useState(Date.now);
  const schedule = useTimeout();

  const setRunning = (running: boolean) => {
    isRunning.current = running;
    setPendingAction(running ? request.current?.action : undefined);
  };
  const fail = () => {
    setRunning(false);
    showToast('error', FAILURE_MESSAGE);
    onFailure?.();
  };
  /** Remounts the challenge, since the current one may never respond. */
  const remountAndFail = () => {
    setKey(Date.now());
    fail();
  };

  const open = () => {
    if (!recaptchaRef.current) return remountAndFail();
    try {
      recaptchaRef.current.open();
    } catch {
      return fail();
    }
    const opened = request.current;
    schedule(() => {
      // Another challenge may have begun since.
      if (isRunning.current && request.current === opened) remountAndFail();
    }, CHALLENGE_TIMEOUT_MS);
  };

  const openRecaptcha = (action: Action) => {
    if (!siteKey || !baseUrl) return;
    request.current = { action };
    setRunning(true);
    // An open challenge may deliver its token first; opening another would repeat the action.
    schedule(() => isRunning.current && open(), OPEN_DELAY_MS);
  };

  const failAndRetry = () => {
    const failedRequest = request.current;
    fail();
    schedule(() => {
      // If the user has pressed the button again meanwhile, a retry would send a second code.
      if (!failedRequest || request.current !== failedRequest) return;
      request.current = { ...failedRequest }; // a new challenge, with a timeout of its own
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
      key={key}
      ref={recaptchaRef}
      siteKey={siteKey}
      baseUrl={baseUrl}
      onVerify={verify}
      onError={failAndRetry}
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

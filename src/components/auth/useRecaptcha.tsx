import { useRef, useState } from 'react';
import { useTimeout } from '@/hooks/useTimeout';
import { getRecaptchaConfig } from '@/http/recaptchaConfig';
import { showToast } from '@/platform/toast';
import { Recaptcha as Challenge, type RecaptchaHandle } from '@/platform/views/Recaptcha';
import { SUPPORT_EMAIL } from '@/settings/company';

interface Reports<Action> {
  onVerify?(verified: { action: Action; captchaToken: string }): void;
  /** The challenge has ended without a token. After an error it starts again by itself. */
  onFailure?(): void;
}

const OPENING = 100;
const RETRY = 1500;
const PATIENCE = 30_000;

const FAILED = `Something went wrong. Please try again later. If you continue to face this issue please write to us at ${SUPPORT_EMAIL}`;

/**
 * Google's invisible bot check, which precedes every one-time code. Its token comes back with the
 * action that it was asked for. The screen has to hold `Recaptcha`, which takes no room.
 * There is one challenge at a time: a new action replaces the `pendingAction`, which never runs.
 */
export function useRecaptcha<Action extends string>({ onVerify, onFailure }: Reports<Action>) {
  const { siteKey, baseUrl } = getRecaptchaConfig();
  const recaptchaRef = useRef<RecaptchaHandle>(null);
  const asked = useRef<{ action: Action }>(undefined);
  const isRunning = useRef(false);
  const [pendingAction, setPendingAction] = useState<Action>();
  const [key, setKey] = useState(Date.now);
  const later = useTimeout();

  const setRunning = (runs: boolean) => {
    isRunning.current = runs;
    setPendingAction(runs ? asked.current?.action : undefined);
  };
  const fail = () => {
    setRunning(false);
    showToast('error', FAILED);
    onFailure?.();
  };
  /** A new element, since the old one may never answer. */
  const replace = () => {
    setKey(Date.now());
    fail();
  };

  const open = () => {
    if (!recaptchaRef.current) return replace();
    try {
      recaptchaRef.current.open();
    } catch {
      return fail();
    }
    later(() => isRunning.current && replace(), PATIENCE);
  };

  const openRecaptcha = (action: Action) => {
    if (!siteKey || !baseUrl) return;
    asked.current = { action };
    setRunning(true);
    // A challenge that was already open may deliver the token first; a second would repeat the action.
    later(() => isRunning.current && open(), OPENING);
  };

  const failAndRetry = () => {
    const failed = asked.current;
    fail();
    later(() => {
      // Whoever has pressed the button again meanwhile would get two codes.
      if (!failed || asked.current !== failed) return;
      setRunning(true);
      open();
    }, RETRY);
  };

  const verify = (captchaToken: string) => {
    setRunning(false);
    if (asked.current) onVerify?.({ ...asked.current, captchaToken });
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

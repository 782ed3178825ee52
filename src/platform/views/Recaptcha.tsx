/*
 * Runs a reCAPTCHA on demand: the parent calls `open` through the ref, which mounts the challenge,
 * and its end unmounts it and is passed to the matching callback. Google's page runs in a
 * `WebPage` and posts JSON, either a new stage, which sets the time limit in `RecaptchaFrame`, or
 * the end. Failures to load and expired limits arrive through the same `onEnd`.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Platform } from 'react-native';
import { isSandbox } from '@/settings/build';
import { StandInRecaptcha } from '../simulator/StandInRecaptcha';
import {
  type RecaptchaEnd,
  type RecaptchaFailure,
  RecaptchaFrame,
  type RecaptchaStage,
} from './RecaptchaFrame';
import { recaptchaPage } from './recaptchaPage';
import { WebPage } from './WebPage';
import { originOf } from './webUrl';

export interface RecaptchaHandle {
  /**
   * Starts a challenge, invisible to most users, unless one is running. It ends by calling one of
   * the three callbacks.
   */
  open(): void;
}

export interface RecaptchaProps {
  siteKey: string;
  /** The website for which the key is valid. */
  baseUrl: string;
  onVerify(token: string): void;
  onError(failure: RecaptchaFailure): void;
  onExpire(): void;
  ref?: Ref<RecaptchaHandle>;
}

interface ChallengeProps {
  siteKey: string;
  baseUrl: string;
  onEnd(end: RecaptchaEnd): void;
}

/** Google's invisible reCAPTCHA. */
export function Recaptcha({ siteKey, baseUrl, ref, ...callbacks }: RecaptchaProps) {
  const [isOpen, setOpen] = useState(false);
  useImperativeHandle(ref, () => ({
    open() {
      if (Platform.OS === 'web' && !isSandbox) throw new Error('This site has no reCAPTCHA.');
      // During a challenge this changes nothing, so a second call doesn't restart it.
      setOpen(true);
    },
  }));
  // Unmounting also drops the stage and the timers, so the next challenge begins at `loading`.
  if (!isOpen) return null;

  const onEnd = (end: RecaptchaEnd) => {
    setOpen(false);
    if (end.outcome === 'token') callbacks.onVerify(end.value);
    else if (end.outcome === 'expired') callbacks.onExpire();
    else callbacks.onError(end.value);
  };
  return <Challenge siteKey={siteKey} baseUrl={baseUrl} onEnd={onEnd} />;
}

function GoogleChallenge({ siteKey, baseUrl, onEnd }: ChallengeProps) {
  // A restarted page goes back to `loading`, which begins that limit anew, unless the stage was
  // `loading` already: then the old timer runs on.
  const [stage, setStage] = useState<RecaptchaStage>('loading');
  return (
    <RecaptchaFrame stage={stage} onEnd={onEnd}>
      <WebPage
        title="Security check"
        style={{ backgroundColor: 'transparent' }}
        hidesLoading
        html={recaptchaPage(siteKey)}
        baseUrl={baseUrl}
        origins={[originOf(baseUrl)]}
        onMessage={(text) => {
          const message: { stage: RecaptchaStage } | RecaptchaEnd = JSON.parse(text);
          if ('stage' in message) setStage(message.stage);
          else onEnd(message);
        }}
        onLoadError={() => onEnd({ outcome: 'error', value: 'unreachable' })}
        onRestart={() => setStage('loading')}
      />
    </RecaptchaFrame>
  );
}

// Chosen here, so that the device controls exist before the first challenge.
const Challenge = isSandbox ? StandInRecaptcha : GoogleChallenge;

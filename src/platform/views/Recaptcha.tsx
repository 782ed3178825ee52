import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { Platform } from 'react-native';
import { isSandbox } from '@/settings/build';
import { addDeviceControls, simulatedSetting } from '../simulator/deviceControls';
import { QueuedModal } from './QueuedModal';
import { WebPage } from './WebPage';
import { originOf } from './webUrl';

export interface RecaptchaHandle {
  /** Starts a challenge, invisible to most users. It ends by calling one of the three callbacks. */
  open(): void;
}

export interface RecaptchaProps {
  siteKey: string;
  /** The website for which the key is valid. */
  baseUrl: string;
  onVerify(token: string): void;
  onError(error: string): void;
  onExpire(): void;
  ref?: Ref<RecaptchaHandle>;
}

type Outcome = 'token' | 'error' | 'expired';

interface ChallengeProps {
  siteKey: string;
  baseUrl: string;
  onEnd(outcome: Outcome, value: string): void;
}

/** Google's invisible reCAPTCHA. */
export function Recaptcha({ siteKey, baseUrl, ref, ...callbacks }: RecaptchaProps) {
  const [isOpen, setOpen] = useState(false);
  useImperativeHandle(ref, () => ({
    open() {
      if (Platform.OS === 'web' && !isSandbox) throw new Error('This site has no reCAPTCHA.');
      setOpen(true);
    },
  }));
  if (!isOpen) return null;

  const onEnd = (outcome: Outcome, value: string) => {
    setOpen(false);
    if (outcome === 'token') callbacks.onVerify(value);
    else if (outcome === 'expired') callbacks.onExpire();
    else callbacks.onError(value);
  };
  const Challenge = isSandbox ? StandInChallenge : GoogleChallenge;
  return <Challenge siteKey={siteKey} baseUrl={baseUrl} onEnd={onEnd} />;
}

/** Full screen, because Google sometimes shows an image challenge. */
function GoogleChallenge({ siteKey, baseUrl, onEnd }: ChallengeProps) {
  return (
    <QueuedModal transparent onRequestClose={() => onEnd('error', 'closed')}>
      <WebPage
        title="Security check"
        style={{ backgroundColor: 'transparent' }}
        hidesLoading
        html={challengePage(siteKey)}
        baseUrl={baseUrl}
        origins={[originOf(baseUrl)]}
        onMessage={(message) => {
          const { outcome, value } = JSON.parse(message);
          onEnd(outcome, value);
        }}
        onLoadError={() => onEnd('error', 'unreachable')}
      />
    </QueuedModal>
  );
}

const challengePage = (siteKey: string) => `<!doctype html>
<meta name="viewport" content="width=device-width">
<style>.grecaptcha-badge { visibility: hidden }</style>
<div id="challenge"></div>
<script>
  function postResult(outcome, value) {
    window.ReactNativeWebView.postMessage(JSON.stringify({ outcome: outcome, value: value || '' }));
  }
  function start() {
    grecaptcha.render('challenge', {
      sitekey: ${JSON.stringify(siteKey)},
      size: 'invisible',
      callback: function (token) { postResult('token', token) },
      'error-callback': function () { postResult('error', 'refused') },
      'expired-callback': function () { postResult('expired') },
    });
    grecaptcha.execute();
  }
</script>
<script src="https://www.google.com/recaptcha/api.js?onload=start&render=explicit" async
  onerror="postResult('error', 'unreachable')"></script>`;

const simulatedOutcome = simulatedSetting<Outcome | 'silence'>('recaptcha', 'token');
addDeviceControls({ setRecaptcha: simulatedOutcome.set });

function StandInChallenge({ onEnd }: ChallengeProps) {
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    const outcome = simulatedOutcome.get();
    if (outcome === 'silence') return;
    const timer = setTimeout(() => end(outcome, `sandbox-${outcome}`), 300);
    return () => clearTimeout(timer);
  }, []);
  return null;
}

import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { Platform } from 'react-native';
import { isSandbox } from '@/settings/build';
import { addDeviceControls, simulatedSetting } from '../simulator/deviceControls';
import { QueuedModal } from './QueuedModal';
import { WebPage } from './WebPage';
import { originOf } from './webAddress';

export interface RecaptchaHandle {
  /** Starts a challenge. It ends with one report; most people see nothing of it. */
  open(): void;
}

export interface RecaptchaProps {
  siteKey: string;
  /** The web site for which the key is valid. */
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
export function Recaptcha({ siteKey, baseUrl, ref, ...reports }: RecaptchaProps) {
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
    if (outcome === 'token') reports.onVerify(value);
    else if (outcome === 'expired') reports.onExpire();
    else reports.onError(value);
  };
  const Challenge = isSandbox ? StandInChallenge : GoogleChallenge;
  return <Challenge siteKey={siteKey} baseUrl={baseUrl} onEnd={onEnd} />;
}

/** Over the whole screen, since now and then Google shows pictures to choose from. */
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
      />
    </QueuedModal>
  );
}

const challengePage = (siteKey: string) => `<!doctype html>
<meta name="viewport" content="width=device-width">
<style>.grecaptcha-badge { visibility: hidden }</style>
<div id="challenge"></div>
<script>
  function tell(outcome, value) {
    window.ReactNativeWebView.postMessage(JSON.stringify({ outcome: outcome, value: value || '' }));
  }
  function start() {
    grecaptcha.render('challenge', {
      sitekey: ${JSON.stringify(siteKey)},
      size: 'invisible',
      callback: function (token) { tell('token', token) },
      'error-callback': function () { tell('error', 'refused') },
      'expired-callback': function () { tell('expired') },
    });
    grecaptcha.execute();
  }
</script>
<script src="https://www.google.com/recaptcha/api.js?onload=start&render=explicit" async
  onerror="tell('error', 'unreachable')"></script>`;

const next = simulatedSetting<Outcome | 'silence'>('recaptcha', 'token');
addDeviceControls({ setRecaptcha: next.set });

function StandInChallenge({ onEnd }: ChallengeProps) {
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    const outcome = next.get();
    if (outcome === 'silence') return;
    const timer = setTimeout(() => end(outcome, `sandbox-${outcome}`), 300);
    return () => clearTimeout(timer);
  }, []);
  return null;
}

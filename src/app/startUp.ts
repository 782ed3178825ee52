import { init } from '@/http/endPoint';
import { onSessionExpired } from '@/http/expiredSession';
import { CodePushService } from '@/services/CodePushService';
import { endSession } from '@/services/endSession';
import { FirebaseRemoteConfigService } from '@/services/FirebaseRemoteConfigService';

interface Step {
  start(): unknown;
  stop?(): void;
}

/** What runs for the whole life of the app, in this order. No step waits for the one before. */
const STEPS: readonly Step[] = [
  { start: () => init() },
  { start: () => CodePushService.init() },
  { start: () => FirebaseRemoteConfigService.init() },
];

onSessionExpired(endSession);

export function startServices(): () => void {
  for (const { start } of STEPS) start();
  return () => {
    for (const { stop } of STEPS) stop?.();
  };
}

import { init } from '@/http/endPoint';
import { onSessionExpired } from '@/http/expiredSession';
import { platformName } from '@/platform/platformName';
import { surviveErrors } from '@/platform/uncaughtErrors';
import { CodePushService } from '@/services/CodePushService';
import { FirebaseRemoteConfigService } from '@/services/FirebaseRemoteConfigService';
import { AirshipService } from '@/services/push/AirshipService';
import { FirebaseCloudMessagingService } from '@/services/push/FirebaseCloudMessagingService';
import { replaceOldToken } from '@/services/push/leavePushServices';
import { setLocked } from '@/services/session/access';
import { endSession } from '@/services/session/endSession';
import { UpswingService } from '@/services/UpswingService';
import { expectStartLink } from './useLinks';

interface Step {
  start(): unknown;
  stop?(): void;
}

/** App-wide services, started in this order. No step is awaited. */
const STEPS: readonly Step[] = [
  { start: surviveErrors },
  { start: () => setLocked(true) }, // pushes may arrive before we know if the lock is needed
  { start: () => init() },
  { start: expectStartLink },
  { start: AirshipService.subscribe },
  { start: UpswingService.init, stop: UpswingService.unsubscribe },
  { start: AirshipService.init, stop: AirshipService.unsubscribe },
  { start: () => CodePushService.init() },
  { start: () => FirebaseRemoteConfigService.init() },
  {
    start: () => platformName === 'android' && FirebaseCloudMessagingService.subscribe(),
    stop: FirebaseCloudMessagingService.unsubscribe,
  },
  { start: () => replaceOldToken().catch(() => {}) },
];

onSessionExpired(endSession);

export function startServices(): () => void {
  for (const { start } of STEPS) start();
  return () => {
    for (const { stop } of STEPS) stop?.();
  };
}

import { IN_APP_POP_UP_MODAL_FALLBACK as FALLBACK } from '@/constants/inAppPopUp';
import type { AirshipPush } from '@/platform/sdk/airship';
import type { PushMessage } from '@/platform/sdk/cloudMessaging';
import type { InAppNotification, NotificationData } from '@/store/pushNotifications';

const DEFAULTS: NotificationData = {
  triggerScreen: FALLBACK.triggerScreen,
  subType: FALLBACK.subType,
  actionBtn1: '',
  actionBtn2: '',
  url: '',
  ...FALLBACK.colors,
  ...FALLBACK.assets,
};

/** The kinds that senders mark for the app to draw. */
export const isInAppKind = (subType?: string): boolean =>
  subType === 'popUp' || subType === 'bottomSheet';

type Push = (PushMessage & { isBackground?: boolean }) | Partial<AirshipPush> | InAppNotification;

const isRecord = (push: Push): push is InAppNotification =>
  'id' in push && Boolean(push.id && push.timestamp && push.data);

/**
 * One record for the pushes of both services, told apart by their form. Only a key that the sender
 * has left out takes its default, and a record passes as it is.
 */
export function normalizeNotificationPayload(push: Push): InAppNotification {
  if (isRecord(push)) return push;
  const now = new Date();
  const built = { timestamp: now.toISOString() };
  const anyId = String(now.getTime());

  if ('pushPayload' in push) {
    const extras = push.pushPayload?.extras ?? {};
    return {
      ...built,
      id: extras['gcm.message_id'] || anyId,
      title: extras.title ?? '',
      body: extras.body ?? '',
      data: { ...DEFAULTS, title: '', body: '', ...extras },
      isBackground: !push.isForeground,
    };
  }

  const { messageId, data, isBackground } = push as PushMessage & { isBackground?: boolean };
  return {
    ...built,
    id: messageId || anyId,
    title: data?.title ?? '',
    body: data?.body ?? '',
    data: { ...DEFAULTS, ...data },
    isBackground: isBackground === true,
  };
}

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

/** The subtypes that the app renders as in-app notifications. */
export const isInAppKind = (subType?: string): boolean =>
  subType === 'popUp' || subType === 'bottomSheet';

/** On Android, Cloud Messaging delivers Airship's pushes, too. Their `type` says which are in-app notifications. */
export const isInApp = ({ data = {} }: PushMessage): boolean =>
  isInAppKind(data.subType) ||
  ((data.type ?? 'pushNote') !== 'pushNote' &&
    Object.keys(data).some((key) => key.startsWith('com.urbanairship')));

type Push = (PushMessage & { isBackground?: boolean }) | Partial<AirshipPush> | InAppNotification;

const isNormalized = (push: Push): push is InAppNotification =>
  'id' in push && Boolean(push.id && push.timestamp && push.data);

/**
 * Converts an FCM or Airship push, detected by its shape, to an `InAppNotification`. Defaults apply
 * only to missing keys; an already normalized notification is returned unchanged.
 */
export function normalizeNotificationPayload(push: Push): InAppNotification {
  if (isNormalized(push)) return push;
  const now = new Date();
  const base = { timestamp: now.toISOString() };
  const fallbackId = String(now.getTime());

  if ('pushPayload' in push) {
    const extras = push.pushPayload?.extras ?? {};
    return {
      ...base,
      id: extras['gcm.message_id'] || fallbackId,
      title: extras.title ?? '',
      body: extras.body ?? '',
      data: { ...DEFAULTS, title: '', body: '', ...extras },
      isBackground: !push.isForeground,
    };
  }

  const { messageId, data, isBackground } = push as PushMessage & { isBackground?: boolean };
  return {
    ...base,
    id: messageId || fallbackId,
    title: data?.title ?? '',
    body: data?.body ?? '',
    data: { ...DEFAULTS, ...data },
    isBackground: isBackground === true,
  };
}

import { createEmitter } from '@/utils/createEmitter';
import { addDeviceControls, simulatedSetting } from '../simulator/deviceControls';
import { standIn } from '../simulator/standIn';
import { realSdks } from './realSdks';

export interface PushMessage {
  messageId?: string;
  data?: Record<string, string>;
  notification?: { title?: string; body?: string };
}

export type PushPermission = 'authorized' | 'provisional' | 'denied' | 'undetermined';

export const isPushAllowed = (permission: PushPermission): boolean =>
  permission === 'authorized' || permission === 'provisional';

export interface CloudMessaging {
  permission(): Promise<PushPermission>;
  /** Shows the system permission prompt, if the system still allows it. */
  requestPermission(): Promise<PushPermission>;
  token(): Promise<string>;
  /** Replaces the token: nothing that is sent to the old one arrives any more. Rejects offline. */
  renewToken(): Promise<void>;
  onMessage(listener: (message: PushMessage) => void): () => void;
  onBackgroundMessage(handler: (message: PushMessage) => Promise<void>): () => void;
  /** A notification that the user opened while the app was in the background. */
  onNotificationOpened(listener: (message: PushMessage) => void): () => void;
  /** The notification that launched the app; null on later calls. */
  initialNotification(): Promise<PushMessage | null>;
}

const permission = simulatedSetting<PushPermission>('push-permission', 'authorized');
const createToken = () => `sandbox-${Math.random().toString(36).slice(2)}`;
const token = simulatedSetting('push-token', createToken());
const launchPush = simulatedSetting<PushMessage | null>('starting-push', null);
const foreground = createEmitter<PushMessage>();
const background = createEmitter<PushMessage>();
const opened = createEmitter<PushMessage>();
addDeviceControls({
  deliverPush: foreground.emit,
  deliverBackgroundPush: background.emit,
  openPush: opened.emit,
  startFromPush: launchPush.set,
  setPushPermission: permission.set,
});

export const cloudMessaging: CloudMessaging = standIn<CloudMessaging>(
  'Cloud Messaging',
  realSdks.cloudMessaging,
  {
    permission: async () => permission.get(),
    async requestPermission() {
      if (permission.get() === 'undetermined') {
        const { showSystemPrompt } = await import('../simulator/systemPrompt');
        const choice = await showSystemPrompt({
          title: 'Allow notifications?',
          message: 'The app wants to tell you about your orders and new offers.',
          choices: ['Allow', 'Don’t allow'],
        });
        permission.set(choice === 'Allow' ? 'authorized' : 'denied');
      }
      return permission.get();
    },
    async token() {
      token.set(token.get()); // for the next start
      return token.get();
    },
    async renewToken() {
      token.set(createToken());
    },
    onMessage: foreground.subscribe,
    onBackgroundMessage: background.subscribe,
    onNotificationOpened: opened.subscribe,
    async initialNotification() {
      const message = launchPush.get();
      launchPush.set(null);
      return message;
    },
  },
);

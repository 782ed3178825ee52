import dayjs from 'dayjs';
import { AppState } from 'react-native';
import { onSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { deviceInfo } from '@/platform/deviceInfo';
import { openSystemSettings } from '@/platform/links';
import { platformName } from '@/platform/platformName';
import { cloudMessaging, isPushAllowed } from '@/platform/sdk/cloudMessaging';
import { storage } from '@/platform/storage';
import { parseDate } from '@/utils/dates';

/** When the user was last reminded. */
const REMINDED_KEY = 'pushnotification-alert-date';
const DATE_FORMAT = 'DD/MM/YYYY';
const REMINDER_INTERVAL_DAYS = 5;
const REMINDER_DELAY_MS = 2000;

/**
 * The first Android API level with a permission prompt; older ones only have the settings toggle.
 */
const MIN_ANDROID_API_FOR_PROMPT = 33;

function openSettings(): void {
  openSystemSettings().catch(() =>
    showAlert(
      'Unable to open app settings. Please manually navigate to app settings to enable notifications.',
    ),
  );
}

async function remind(): Promise<void> {
  const last = parseDate(await storage.getItem(REMINDED_KEY), DATE_FORMAT);
  if (last?.add(REMINDER_INTERVAL_DAYS, 'day').isAfter(dayjs())) return;
  showAlert(
    'Enable Notifications',
    'To receive important updates and stay connected, please enable notifications for our app.',
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Open Settings', onPress: openSettings },
    ],
    { cancelable: false },
  );
  await storage.setItem(REMINDED_KEY, dayjs().format(DATE_FORMAT));
}

/** Returns whether pushes are allowed. If not, reminds the user every few days. */
export async function requestNotificationPermission(): Promise<boolean> {
  if (isPushAllowed(await cloudMessaging.permission())) return true;
  const canPrompt =
    platformName === 'ios' || Number(deviceInfo.osVersion) >= MIN_ANDROID_API_FOR_PROMPT;
  if (canPrompt && isPushAllowed(await cloudMessaging.requestPermission())) return true;
  setTimeout(() => void remind().catch(() => {}), REMINDER_DELAY_MS);
  return false;
}

/**
 * After a refusal, resolves with true once the user has allowed pushes in the system's settings, or with
 * false at a sign-out.
 */
export const waitForPermission = () =>
  new Promise<boolean>((resolve) => {
    const end = (isAllowed: boolean) => {
      subscription.remove();
      stopWatching();
      resolve(isAllowed);
    };
    const subscription = AppState.addEventListener('change', async (state) => {
      if (state !== 'active') return;
      if (await cloudMessaging.permission().then(isPushAllowed, () => false)) end(true);
    });
    const stopWatching = onSignOut(() => end(false));
  });

import dayjs from 'dayjs';
import { showAlert } from '@/platform/alert';
import { deviceInfo } from '@/platform/deviceInfo';
import { openSystemSettings } from '@/platform/links';
import { platformName } from '@/platform/platformName';
import { cloudMessaging, isPushAllowed } from '@/platform/sdk/cloudMessaging';
import { storage } from '@/platform/storage';
import { readDate } from '@/utils/dates';

/** When the user was last reminded. */
const REMINDED_KEY = 'pushnotification-alert-date';
const DAY_FORM = 'DD/MM/YYYY';
const DAYS_BETWEEN = 5;
const REMINDER_DELAY = 2000;

/** The first Android version that asks; before it there was only the switch in the settings. */
const FIRST_ANDROID_TO_ASK = 33;

function openSettings(): void {
  openSystemSettings().catch(() =>
    showAlert(
      'Unable to open app settings. Please manually navigate to app settings to enable notifications.',
    ),
  );
}

async function remind(): Promise<void> {
  const last = readDate(await storage.getItem(REMINDED_KEY), DAY_FORM);
  if (last?.add(DAYS_BETWEEN, 'day').isAfter(dayjs())) return;
  showAlert(
    'Enable Notifications',
    'To receive important updates and stay connected, please enable notifications for our app.',
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Open Settings', onPress: openSettings },
    ],
    { cancelable: false },
  );
  await storage.setItem(REMINDED_KEY, dayjs().format(DAY_FORM));
}

/** Whether the user lets the phone show pushes. Whoever doesn't is reminded now and then. */
export async function requestNotificationPermission(): Promise<boolean> {
  if (isPushAllowed(await cloudMessaging.permission())) return true;
  const canAsk = platformName === 'ios' || Number(deviceInfo.osVersion) >= FIRST_ANDROID_TO_ASK;
  if (canAsk && isPushAllowed(await cloudMessaging.requestPermission())) return true;
  setTimeout(() => void remind().catch(() => {}), REMINDER_DELAY);
  return false;
}

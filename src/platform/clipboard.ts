import { requireNativeModule } from 'expo';
import { setStringAsync } from 'expo-clipboard';
import { Platform } from 'react-native';

/** Our own module for Android, in modules/clipboard-cleaner. */
interface ClipboardCleaner {
  clearAsync(): Promise<void>;
}

export async function copyText(text: string): Promise<void> {
  await setStringAsync(text);
}

async function clear(): Promise<void> {
  if (Platform.OS !== 'android') return copyText('');
  // Android 13 and newer would tell the user that an empty text was copied.
  await requireNativeModule<ClipboardCleaner>('ClipboardCleaner').clearAsync();
}

export function clearClipboard(): void {
  clear().catch(() => {});
}

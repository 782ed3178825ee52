import { setStringAsync } from 'expo-clipboard';

export async function copyText(text: string): Promise<void> {
  await setStringAsync(text);
}

/** Not through Expo: without clipboard access, its fallback takes the focus from the field. */
export function clearClipboard(): void {
  navigator.clipboard?.writeText('').catch(() => {});
}

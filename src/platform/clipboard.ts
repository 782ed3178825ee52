import { setStringAsync } from 'expo-clipboard';

export async function copyText(text: string): Promise<void> {
  await setStringAsync(text);
}

export function clearClipboard(): void {
  copyText('').catch(() => {});
}

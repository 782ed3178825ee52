/** Not through Expo, whose fallback reports success even if a sheet keeps it from copying. */
export async function copyText(text: string): Promise<void> {
  await navigator.clipboard.writeText(text);
}

export function clearClipboard(): void {
  copyText('').catch(() => {});
}

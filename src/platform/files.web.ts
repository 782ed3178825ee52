import type { TextFile } from './files';

const REVOKE_DELAY_MS = 10_000;

/** Saves the file as a browser download. */
export async function exportTextFile({ name, text, mimeType }: TextFile): Promise<string> {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(new Blob([text], { type: `${mimeType};charset=utf-8` }));
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), REVOKE_DELAY_MS);
  return name;
}

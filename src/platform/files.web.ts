import type { TextFile } from './files';

const UNTIL_FETCHED = 10_000;

/** Goes where the browser keeps its downloads. */
export async function offerTextFile({ name, text, mimeType }: TextFile): Promise<string> {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(new Blob([text], { type: `${mimeType};charset=utf-8` }));
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), UNTIL_FETCHED);
  return name;
}

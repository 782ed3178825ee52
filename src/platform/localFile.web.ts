import type { PickedFile } from './fileTransfer';

export async function readFile({ file }: PickedFile): Promise<Uint8Array> {
  if (!file) throw new Error('The picked file is missing.');
  return new Uint8Array(await file.arrayBuffer());
}

/** Browsers hand over the file itself. */
export const copyToCache = async (file: PickedFile): Promise<PickedFile> => file;

export const releaseFile = ({ uri }: PickedFile): void => URL.revokeObjectURL(uri);

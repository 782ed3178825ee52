import type { PickedFile } from './fileTransfer';

export async function readFile({ file }: PickedFile): Promise<Uint8Array> {
  if (!file) throw new Error('The picked file is missing.');
  return new Uint8Array(await file.arrayBuffer());
}

export const releaseFile = ({ uri }: PickedFile): void => URL.revokeObjectURL(uri);

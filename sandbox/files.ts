import { existsSync, readFileSync, statSync } from 'node:fs';
import { join, sep } from 'node:path';
import { getMimeType } from 'hono/utils/mime';

/** A file to send as a response. */
export interface SentFile {
  type: string;
  body: string | Uint8Array<ArrayBuffer>;
}

/** Reads a file inside `folder`; paths that escape it return undefined. */
export function readBelow(folder: string, path: string): SentFile | undefined {
  const name = join(folder, path);
  if (!name.startsWith(folder + sep) || !existsSync(name) || !statSync(name).isFile()) return;
  return { type: getMimeType(name) ?? 'application/octet-stream', body: readFileSync(name) };
}

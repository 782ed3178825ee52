/*
 * Answers an asset path with a content type and a body. The folder picks the source: four folders
 * have a lookup of their own by name, and any other path is read below FILES first and handed to
 * picture only if nothing is found there.
 */
import { basename, dirname, extname, join } from 'node:path';
import { picture } from '../assets/pictures';
import { readBelow, type SentFile } from '../files';
import { flag } from './flags';
import { helpDocument } from './help';
import { icon } from './icons';
import { mldDocument } from './mld';

const FILES = join(__dirname, '../assets/files');

/**
 * An undefined or empty body makes the whole result undefined, which findAsset's caller takes as
 * not found.
 */
const asFile = (type: string, body?: SentFile['body']) => (body ? { type, body } : undefined);

/** Looks up an asset by its path (no leading "/"). */
export function findAsset(path: string): SentFile | undefined {
  // The extension is dropped unchecked, so help/find-my-pan.pdf is looked up as find-my-pan.
  const name = basename(path, extname(path));
  switch (dirname(path)) {
    case 'app/images/svg/icons':
      return asFile('image/svg+xml', icon(name));
    case 'app/images/country+flags':
      return asFile('image/svg+xml', flag(name));
    case 'help':
      return asFile('application/pdf', helpDocument(name));
    case 'mld':
      return asFile('application/pdf', mldDocument(name));
    default:
      return readBelow(FILES, path) ?? picture(path);
  }
}

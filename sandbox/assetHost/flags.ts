import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const FLAGS = join(dirname(require.resolve('country-flag-icons/package.json')), '3x2');

/** A country's flag as SVG, by lower-case ISO code. */
export function flag(iso2: string): string | undefined {
  if (!/^[a-z]{2}$/.test(iso2)) return undefined;
  const file = join(FLAGS, `${iso2.toUpperCase()}.svg`);
  return existsSync(file) ? readFileSync(file, 'utf8') : undefined;
}

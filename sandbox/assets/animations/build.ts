/** Writes the animations of the asset host: `npx tsx sandbox/assets/animations/build.ts`. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { files } from './files';
import { lottie } from './lottie';

const folder = join(__dirname, '../files/app/images/animations');

// An existing folder is no error with recursive, so the script can be run again.
mkdirSync(folder, { recursive: true });
for (const [name, scene] of Object.entries(files)) {
  const text = lottie(scene);
  // Nothing may be added to the text, not even a final newline, since the test compares it whole.
  writeFileSync(join(folder, `${name}.json`), text);
  console.info(`${name}.json ${(text.length / 1024).toFixed(1)} kB`);
}

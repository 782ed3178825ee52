/*
 * Fails when a stored animation is not exactly what lottie writes for its scene.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { files } from './files';
import { lottie } from './lottie';

test.each(Object.entries(files))('%s.json is up to date with its scene', (name, scene) => {
  const file = join(__dirname, '../files/app/images/animations', `${name}.json`);
  // Comparing first keeps a failure from printing two long JSON texts.
  expect(readFileSync(file, 'utf8') === lottie(scene)).toBe(true);
});

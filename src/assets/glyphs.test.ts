import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { GLYPHS } from './glyphs';

test('every bundled icon is used', () => {
  const root = join(__dirname, '..');
  const source = readdirSync(root, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.|^assets|showcase/.test(file))
    .map((file) => readFileSync(join(root, file), 'utf8'))
    .join('\n');
  const unused = Object.keys(GLYPHS).filter((name) => !new RegExp(`['"]${name}['"]`).test(source));
  expect(unused).toEqual([]);
});

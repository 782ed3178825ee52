/*
 * Checks that each listed font family is declared for browsers and for native builds, and that the
 * declared file exists.
 */
import { existsSync, readFileSync } from 'node:fs';
import appConfig from '../../app.config';
import { ACUMINPRO_FONT } from './AcuminProText';
import { REDDIT_SANS_FONT } from './typography';

const page = readFileSync('public/index.html', 'utf8');
const phones = JSON.stringify(appConfig.plugins);

test.each([
  ...Object.values(REDDIT_SANS_FONT),
  'RedditSans-Black',
  ...Object.values(ACUMINPRO_FONT),
])('browsers and phones have the face %s', (family) => {
  // Without a match the path becomes "publicundefined", so a missing declaration fails like a
  // missing file.
  const file = page.match(`font-family: ${family}; src: url\\((.+?)\\)`)?.[1];
  expect(existsSync(`public${file}`)).toBe(true);

  const path = phones.match(`"fontFamily":"${family}","fontDefinitions":\\[{"path":"(.+?)"`)?.[1];
  expect(existsSync(`node_modules/${path}`)).toBe(true);
});

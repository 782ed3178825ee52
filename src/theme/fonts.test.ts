/*
 * Looks up each font family in the browser page and in the native plugin config, then checks that
 * the file named there exists.
 */
import { existsSync, readFileSync } from 'node:fs';
import appConfig from '../../app.config';
import { ACUMINPRO_FONT } from './AcuminProText';
import { REDDIT_SANS_FONT } from './typography';

const indexHtml = readFileSync('public/index.html', 'utf8');
const nativePlugins = JSON.stringify(appConfig.plugins);

test.each([
  ...Object.values(REDDIT_SANS_FONT),
  'RedditSans-Black',
  ...Object.values(ACUMINPRO_FONT),
])('web and native builds include the font %s', (family) => {
  const file = indexHtml.match(`font-family: ${family}; src: url\\((.+?)\\)`)?.[1];
  expect(existsSync(`public${file}`)).toBe(true);

  // Matches only if `fontDefinitions` directly follows `fontFamily` and `path` is the first key.
  const path = nativePlugins.match(
    `"fontFamily":"${family}","fontDefinitions":\\[{"path":"(.+?)"`,
  )?.[1];
  expect(existsSync(`node_modules/${path}`)).toBe(true);
});

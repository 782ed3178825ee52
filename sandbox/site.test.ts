/*
 * Requests paths from a site built over a temporary folder and checks the status, the caching
 * header and part of the body.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createSite } from './site';

/**
 * The 32 hex digits after the hyphen match the pattern for content hashes, so this file gets the
 * long max-age instead of 600 seconds.
 */
const script = `main-${'0'.repeat(32)}.js`;
const folder = mkdtempSync(join(tmpdir(), 'site-'));
writeFileSync(join(folder, 'index.html'), '<head></head>The app');
writeFileSync(join(folder, script), 'run()');

test.each([
  ['/', 200, 'The app', 'no-cache'],
  ['/refer-dashboard/bonds?from=mail', 200, 'The app', 'no-cache'],
  [`/${script}`, 200, 'run()', 'max-age=31536000'],
  ['/gone.js', 404, '', null],
  ['/uat/main/gone', 404, '', null],
])('%s', async (path, status, text, caching) => {
  const response = await createSite(folder).request(path);
  expect(response.status).toBe(status);
  expect(response.headers.get('cache-control')).toBe(caching);
  expect(await response.text()).toContain(text);
});

import { existsSync, readFileSync } from 'node:fs';
import { extname, join } from 'node:path';
import { Hono } from 'hono';
import { compress } from 'hono/compress';
import { app } from './app';
import { readBelow } from './files';
import { withPhone } from './phone/page';

/** Matches file names that contain a content hash. */
const HASHED = /[-.][0-9a-f]{32}\./;

/** Serves the sandbox routes, and the app build in `folder` for all other paths. */
export function createSite(folder: string): Hono {
  const site = new Hono().use(compress()).route('/', app);
  site.get('*', (context, next) => {
    const { path } = context.req;
    if (extname(path)) {
      const file = readBelow(folder, path);
      if (!file) return next();
      const seconds = HASHED.test(path) ? 31536000 : 600;
      context.header('cache-control', `max-age=${seconds}`);
      context.header('access-control-allow-origin', '*'); // partner pages load the fonts too
      return context.body(file.body, 200, { 'content-type': file.type });
    }
    const page = join(folder, 'index.html');
    if (!existsSync(page)) return context.text('The app is not built yet: npm start does it.', 503);
    context.header('cache-control', 'no-cache');
    return context.html(withPhone(readFileSync(page, 'utf8')));
  });
  return site;
}

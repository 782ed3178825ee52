import { cors } from 'hono/cors';
import { createRouter } from '../router';

/** Pictures, icons, animations and documents, free for every page. */
export const assetHost = createRouter()
  .use(cors())
  .get('/:path{.+}', (context, next) => {
    // Loaded when first asked for: most tests of the app never do.
    const { findAsset }: typeof import('./find') = require('./find');
    const found = findAsset(context.req.param('path'));
    if (!found) return next();
    return context.body(found.body, 200, {
      'content-type': found.type,
      'cache-control': 'public, max-age=600',
    });
  });

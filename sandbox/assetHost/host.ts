import { cors } from 'hono/cors';
import { createRouter } from '../router';

/** Serves images, icons, animations and documents to any origin. */
export const assetHost = createRouter()
  .use(cors())
  .get('/:path{.+}', (context, next) => {
    // Loaded lazily: most tests never request an asset.
    const { findAsset }: typeof import('./find') = require('./find');
    const found = findAsset(context.req.param('path'));
    if (!found) return next();
    return context.body(found.body, 200, {
      'content-type': found.type,
      'cache-control': 'public, max-age=600',
    });
  });

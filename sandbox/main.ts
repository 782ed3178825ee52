import { join } from 'node:path';
import { serve } from '@hono/node-server';
import { createSite } from './site';

const { fetch } = createSite(join(__dirname, '../dist'));
serve({ fetch, port: Number(process.env.PORT ?? 8080) });

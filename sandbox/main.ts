import { join } from 'node:path';
import { serve } from '@hono/node-server';
import { createSite } from './site';

const { fetch } = createSite(join(__dirname, '../dist'));
// Any client can sign in as any user, so listen on loopback unless HOST is set.
serve({ fetch, hostname: process.env.HOST || '127.0.0.1', port: Number(process.env.PORT ?? 8080) });

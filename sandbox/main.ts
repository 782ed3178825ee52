import { join } from 'node:path';
import { serve } from '@hono/node-server';
import { createSite } from './site';

const { fetch } = createSite(join(__dirname, '../dist'));
// Anybody who reaches the sandbox can sign in as anybody, so the network gets in only on request.
serve({ fetch, hostname: process.env.HOST || '127.0.0.1', port: Number(process.env.PORT ?? 8080) });

import { setTimeout as wait } from 'node:timers/promises';
import { createMiddleware } from 'hono/factory';
import type { SandboxEnv } from './router';

/** Spoils the answers that somebody asked to be spoilt. */
export const faults = createMiddleware<SandboxEnv>(async (context, next) => {
  const { path } = context.req;
  const fault = context
    .get('sandbox')
    .faults.find((each) => each.times > 0 && path.includes(each.path));
  if (!fault) return next();
  fault.times -= 1;
  if (fault.delay) await wait(fault.delay);
  if (!fault.answer) return next();
  const { status, body } = fault.answer;
  return typeof body === 'string'
    ? new Response(body, { status, headers: { 'content-type': 'text/html' } })
    : Response.json(body, { status });
});

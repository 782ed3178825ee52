/*
 * Lets a request fail or wait on purpose, using the first fault in the list that still has uses
 * left and whose path occurs in the request's path.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { createMiddleware } from 'hono/factory';
import type { SandboxEnv } from './router';

/** Applies the faults injected through `POST /sandbox/next`. */
export const faults = createMiddleware<SandboxEnv>(async (context, next) => {
  const { path } = context.req;
  const fault = context
    .get('sandbox')
    .faults.find((candidate) => candidate.times > 0 && path.includes(candidate.path));
  if (!fault) return next();
  // Counted down before the wait, so requests arriving meanwhile see the use as spent.
  fault.times -= 1;
  if (fault.delay) await wait(fault.delay);
  if (!fault.response) return next();
  const { status, body } = fault.response;
  return typeof body === 'string'
    ? new Response(body, { status, headers: { 'content-type': 'text/html' } })
    : Response.json(body, { status });
});

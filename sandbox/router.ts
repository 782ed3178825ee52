import { type Context, Hono } from 'hono';
import type { Sandbox } from './state';

export interface SandboxEnv {
  Variables: { sandbox: Sandbox };
}

export type SandboxContext = Context<SandboxEnv>;

/** A group of related routes, with paths relative to their host's base URL. */
export const createRouter = () => new Hono<SandboxEnv>();

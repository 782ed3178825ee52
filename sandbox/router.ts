import { type Context, Hono } from 'hono';
import type { Sandbox } from './state';

export interface SandboxEnv {
  Variables: { sandbox: Sandbox };
}

export type SandboxContext = Context<SandboxEnv>;

/** Answers that belong together, with paths as they stand below their host's address. */
export const createRouter = () => new Hono<SandboxEnv>();

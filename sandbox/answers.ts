import type { SandboxContext } from './family';

/** What most hosts answer; `more` stands beside the data. */
export const answer = (context: SandboxContext, data?: unknown, more: object = {}) =>
  context.json({ success: true, data, ...more });

/** Some hosts look for the reason in another field: name it in `more`. */
export const refuse = (context: SandboxContext, message: string, more: object = {}) =>
  context.json({ success: false, message, ...more });

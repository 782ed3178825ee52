import { randomUUID } from 'node:crypto';
import type { Person } from '../people';
import type { SandboxContext } from '../router';
import { type Sandbox, stateFor } from '../state';

const holders = stateFor((_: Sandbox) => new Map<string, Person>());

/** What another platform knows somebody by who comes from the app. */
export function givePass(context: SandboxContext, person: Person): string {
  const pass = randomUUID();
  holders(context.get('sandbox')).set(pass, person);
  return pass;
}

export const passHolder = (context: SandboxContext, pass = ''): Person | undefined =>
  holders(context.get('sandbox')).get(pass);

/** For a pass that lets somebody in once. */
export function takePass(context: SandboxContext, pass = ''): Person | undefined {
  const person = passHolder(context, pass);
  holders(context.get('sandbox')).delete(pass);
  return person;
}

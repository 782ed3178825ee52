import type { Habit } from './habits';
import { type Person, seedPeople } from './people';

/** A delay or a response injected through `POST /sandbox/next`. */
export interface Fault {
  /** Applies to requests whose path contains this string. */
  path: string;
  /** Number of requests it still applies to. */
  times: number;
  /** Added latency in milliseconds. */
  delay: number;
  /** Replaces the normal response. If absent, only the delay applies. */
  response?: { status: number; body: unknown };
}

export interface SignIn {
  person: Person;
  /** Set once the session has ended: the message of the 401. */
  ended?: string;
}

/** The state of one sandbox. Each starts with the same seeded users. */
export interface Sandbox {
  people: Person[];
  signIns: Map<string, SignIn>;
  faults: Fault[];
  habits: readonly Habit[];
}

export const newSandbox = (): Sandbox => ({
  people: seedPeople(),
  signIns: new Map(),
  faults: [],
  habits: [],
});

/**
 * Declares state that is stored per owner (a `Person` or the whole `Sandbox`) and created on
 * first access.
 *
 *     const ordersOf = stateFor((person: Person): Order[] => []);
 *     ordersOf(await currentUser(context)).push(order);
 */
export function stateFor<Owner extends object, State extends object>(
  create: (owner: Owner) => State,
) {
  const states = new WeakMap<Owner, State>();
  return (owner: Owner): State => {
    const state = states.get(owner) ?? create(owner);
    states.set(owner, state);
    return state;
  };
}

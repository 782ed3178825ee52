import { type Person, seedPeople } from './people';

/** An answer that a test or a person has asked for in place of the usual one. */
export interface Fault {
  /** Part of the address that it is for. */
  path: string;
  /** How many answers are left. */
  times: number;
  /** Milliseconds that the answer takes longer. */
  delay: number;
  /** Unless given, the usual answer follows the delay. */
  answer?: { status: number; body: unknown };
}

export interface SignIn {
  person: Person;
  /** Why the token no longer holds. */
  ended?: string;
}

/** Everything that a sandbox knows. A new one starts with the same people as every other. */
export interface Sandbox {
  people: Person[];
  signIns: Map<string, SignIn>;
  faults: Fault[];
}

export const newSandbox = (): Sandbox => ({
  people: seedPeople(),
  signIns: new Map(),
  faults: [],
});

/**
 * Adds a part to what the sandbox keeps of each owner: a person, or the sandbox as a whole. The
 * part is made when it is first asked for.
 *
 *     const ordersOf = part((person: Person): Order[] => []);
 *     ordersOf(await currentUser(context)).push(order);
 */
export function stateFor<Owner extends object, Part extends object>(make: (owner: Owner) => Part) {
  const parts = new WeakMap<Owner, Part>();
  return (owner: Owner): Part => {
    const kept = parts.get(owner) ?? make(owner);
    parts.set(owner, kept);
    return kept;
  };
}

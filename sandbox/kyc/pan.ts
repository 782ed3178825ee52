import type { Person } from '../people';
import { type Sandbox, stateFor } from '../state';
import { kycOf } from './record';

interface Holder {
  name: string;
  /** "DD-MM-YYYY" */
  dob?: string;
}

/** A non-user's PAN, for testing name and date of birth mismatches. */
const STRANGER: [string, Holder] = ['ABCPD1234E', { name: 'Devika Deshmukh', dob: '09-05-1990' }];

/** Holders by PAN. An unknown PAN is assigned to the first user who checks it. */
const holdersOf = stateFor((sandbox: Sandbox) => {
  const holders = new Map([STRANGER]);
  for (const person of sandbox.people) {
    const { pan, name, dob } = kycOf(person).details;
    if (pan && name) holders.set(pan, { name, dob });
  }
  return holders;
});

export const PAN_ALREADY_LINKED = 'PAN is already linked to another account';

export const isLinkedToOther = ({ people }: Sandbox, person: Person, pan: unknown): boolean =>
  people.some((other) => other !== person && kycOf(other).details.pan === pan);

const normalise = (name: string) => name.trim().replace(/\s+/g, ' ').toLowerCase();

function isAdult(dob: string, now = new Date()): boolean {
  const [day = Number.NaN, month = 1, year = 0] = dob.split('-').map(Number);
  return new Date(year + 18, month - 1, day) <= now;
}

/** Returns the PAN's holder, or an error message if the details don't match. */
export function checkPan(
  sandbox: Sandbox,
  person: Person,
  { pan = '', name, dob }: { pan?: string } & Partial<Holder>,
): Holder | string {
  if (!/^[A-Z]{5}\d{4}[A-Z]$/.test(pan)) return 'Invalid PAN';
  if (isLinkedToOther(sandbox, person, pan)) return PAN_ALREADY_LINKED;
  if (dob !== undefined && !isAdult(dob)) return 'Invalid Dob (you have to be 18 years old)';

  const holders = holdersOf(sandbox);
  const holder = holders.get(pan) ?? { name: name?.trim() || person.name };
  if (name !== undefined && normalise(name) !== normalise(holder.name)) {
    return `Invalid Name (${holder.name})`;
  }
  if (dob !== undefined && dob !== (holder.dob ?? dob)) return 'Invalid Dob (as per PAN records)';
  holders.set(pan, { ...holder, dob: holder.dob ?? dob });
  return holder;
}

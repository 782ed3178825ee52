import { randomUUID } from 'node:crypto';
import type { Person } from '../people';
import { stateFor } from '../state';
import { discard } from './documents';
import { kycOf } from './record';
import { findBranch } from './registers';

export interface BankAccount {
  accountNumber: string;
  ifscCode: string;
  nameInBank: string;
  accountType?: string;
}

type CheckResult = 'verified' | 'unknown' | 'nre';

/** Test hook: account numbers with these endings can't be used. */
const FAILING_SUFFIXES: Partial<Record<string, CheckResult>> = { '0404': 'unknown', '0303': 'nre' };

const words = (name: string) => name.toLowerCase().split(/\s+/).filter(Boolean);

/** Simulates the bank's check that the account exists and belongs to `holder`. */
function checkWithBank(
  { accountNumber, ifscCode, nameInBank }: BankAccount,
  holder = nameInBank,
): CheckResult {
  const known = words(holder);
  const isOwner = words(nameInBank).some((word) => known.includes(word));
  if (!/^\d{9,18}$/.test(accountNumber) || !findBranch(ifscCode) || !isOwner) return 'unknown';
  return FAILING_SUFFIXES[accountNumber.slice(-4)] ?? 'verified';
}

/** Sets the account that the user invests from, even if verification failed. */
function link(person: Person, account: BankAccount, isOwner: boolean): void {
  const record = kycOf(person);
  const status = isOwner ? 'verified' : 'verification failed';
  const { details } = record;
  Object.assign(details, account, findBranch(account.ifscCode), { bankVerified: { status } });
  if (isOwner) discard(record, 'bank');
}

/** Penny-drop verification: simulates sending a rupee to the account. */
export function pennyDrop(person: Person, account: BankAccount): CheckResult {
  const result = checkWithBank(account, kycOf(person).details.name);
  if (result !== 'nre') link(person, account, result === 'verified');
  return result;
}

/** How long verification by the exchange takes. */
const VERIFICATION_MS = 6_000;

const verificationsOf = stateFor(
  (_: Person) => new Map<string, BankAccount & { requestedAt: number }>(),
);

const isSame = (a: Partial<BankAccount>, b: Partial<BankAccount>) =>
  a.accountNumber === b.accountNumber && a.ifscCode === b.ifscCode;

export function isVerified(person: Person, account: BankAccount): boolean {
  const { details } = kycOf(person);
  return details.bankVerified?.status === 'verified' && isSame(details, account);
}

/** Starts verification by the exchange and returns the id to poll with. */
export function startVerification(person: Person, account: BankAccount): string {
  const id = randomUUID();
  verificationsOf(person).set(id, { ...account, requestedAt: Date.now() });
  return id;
}

export function verificationStatus(person: Person, id = ''): 'pending' | 'active' | 'failed' {
  const verification = verificationsOf(person).get(id);
  if (!verification) return 'failed';
  if (Date.now() - verification.requestedAt < VERIFICATION_MS) return 'pending';
  return checkWithBank(verification, kycOf(person).details.name) === 'verified'
    ? 'active'
    : 'failed';
}

/** Adds a verified account, or returns the refusal message. */
export function addAccount(person: Person, account: BankAccount): string | undefined {
  if (account.accountType === 'NE') return 'NRE accounts are not permitted. Please add an NRO one.';
  const isFound = [...verificationsOf(person)].some(
    ([id, verification]) =>
      isSame(verification, account) && verificationStatus(person, id) === 'active',
  );
  if (!isFound && !isVerified(person, account)) {
    return 'This bank account has not been verified yet.';
  }
  link(person, account, true);
  return undefined;
}

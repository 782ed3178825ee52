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

type Finding = 'verified' | 'unknown' | 'nre';

/** Numbers with these endings are no accounts that can be used. */
const ODD_ENDINGS: Partial<Record<string, Finding>> = { '0404': 'unknown', '0303': 'nre' };

const words = (name: string) => name.toLowerCase().split(/\s+/).filter(Boolean);

/** What the bank says of an account: whether it is there, and belongs to this person. */
export function askBank(
  { accountNumber, ifscCode, nameInBank }: BankAccount,
  holder = nameInBank,
): Finding {
  const known = words(holder);
  const isTheirs = words(nameInBank).some((word) => known.includes(word));
  if (!/^\d{9,18}$/.test(accountNumber) || !findBranch(ifscCode) || !isTheirs) return 'unknown';
  return ODD_ENDINGS[accountNumber.slice(-4)] ?? 'verified';
}

/** Makes it the account that somebody invests from, also while it is not verified. */
function link(person: Person, account: BankAccount, isTheirs: boolean): void {
  const record = kycOf(person);
  const status = isTheirs ? 'verified' : 'verification failed';
  const { details } = record;
  Object.assign(details, account, findBranch(account.ifscCode), { bankVerified: { status } });
  if (isTheirs) discard(record, 'bank');
}

/** Verifies an account by sending a rupee to it. */
export function dropPenny(person: Person, account: BankAccount): Finding {
  const finding = askBank(account, kycOf(person).details.name);
  if (finding !== 'nre') link(person, account, finding === 'verified');
  return finding;
}

/** From asking the exchange to its answer. */
const EXCHANGE_TIME = 6_000;

const enquiriesOf = stateFor((_: Person) => new Map<string, BankAccount & { askedAt: number }>());

const isSame = (one: Partial<BankAccount>, other: Partial<BankAccount>) =>
  one.accountNumber === other.accountNumber && one.ifscCode === other.ifscCode;

export function isVerified(person: Person, account: BankAccount): boolean {
  const { details } = kycOf(person);
  return details.bankVerified?.status === 'verified' && isSame(details, account);
}

/** Has the exchange verify an account, and gives the number by which its answer can be had. */
export function askExchange(person: Person, account: BankAccount): string {
  const id = randomUUID();
  enquiriesOf(person).set(id, { ...account, askedAt: Date.now() });
  return id;
}

export function exchangeAnswer(person: Person, id = ''): 'pending' | 'active' | 'failed' {
  const enquiry = enquiriesOf(person).get(id);
  if (!enquiry) return 'failed';
  if (Date.now() - enquiry.askedAt < EXCHANGE_TIME) return 'pending';
  return askBank(enquiry, kycOf(person).details.name) === 'verified' ? 'active' : 'failed';
}

/** Adds a verified account, or tells why it can't be added. */
export function addAccount(person: Person, account: BankAccount): string | undefined {
  if (account.accountType === 'NE') return 'NRE accounts are not permitted. Please add an NRO one.';
  const isFound = [...enquiriesOf(person)].some(
    ([id, enquiry]) => isSame(enquiry, account) && exchangeAnswer(person, id) === 'active',
  );
  if (!isFound && !isVerified(person, account)) {
    return 'This bank account has not been verified yet.';
  }
  link(person, account, true);
  return undefined;
}

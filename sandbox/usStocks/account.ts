/*
 * Keeps one account per person as a growing list of movements, from which cash and holdings are
 * summed whenever they are needed. Buying, selling and adding money only append to that list, so
 * there is no stored balance to keep in step. The state of an application likewise follows from
 * comparing two stored times with the clock: `apply` sets them once, and the account later opens
 * or is rejected without a timer or another write.
 */
import type { InitializeUserRequest, USStocksKycStatus } from '@/api/USStocksService';
import { DAY } from '../calendar';
import type { Person } from '../people';
import { stateFor } from '../state';
import { companyWith, pricesOf, quote } from './companies';

/** How long the broker's review takes (days in production). */
const REVIEW_MS = 30_000;

/** A change in cash or shares: positive for inflows, negative for outflows. */
export interface Movement {
  at: number;
  dollars: number;
  code?: string;
  units: number;
}

export interface UsAccount {
  customerId: string;
  /** When the broker opens the account; absent until the user applies. */
  opensAt?: number;
  /** When it rejects the application instead. */
  rejectedAt?: number;
  /**
   * `at` plays no part in the sums, so the order of entries does not affect cash or holdings.
   */
  movements: Movement[];
}

/** Seeded purchases by user name. */
const INVESTED: Partial<Record<string, [code: string, daysAgo: number, dollars: number][]>> = {
  'Meera Nair': [
    ['PRIX', 905, 1200],
    ['HLCN', 760, 800],
    ['ORSC', 410, 500],
    ['LMFD', 300, 150],
    ['PRIX', 120, 600],
  ],
};

/**
 * Rounds to four decimals: $500 at $187.24 is 2.67037…, which gives 2.6704 shares.
 */
const unitsFor = (dollars: number, price: number) => Math.round((dollars / price) * 1e4) / 1e4;

function makeAccount({ userId, name }: Person): UsAccount {
  const customerId = `US${userId.slice(-8).toUpperCase()}`;
  // Each seeded purchase becomes a deposit and an outflow $50 smaller, so five purchases leave
  // $250 in cash.
  const bought = (INVESTED[name] ?? []).flatMap(([code, daysAgo, dollars]): Movement[] => {
    const company = companyWith(code);
    // Prices come oldest first and end today, so a history of `daysAgo + 1` days starts on the day
    // of the purchase.
    const price = company && pricesOf(company, daysAgo + 1)[0];
    const at = Date.now() - daysAgo * DAY;
    if (!price) return [];
    return [
      { at, dollars: dollars + 50, units: 0 },
      { at, dollars: -dollars, code, units: unitsFor(dollars, price) },
    ];
  });
  // The first purchase sets the opening time, so the seeds must start with the oldest. People
  // without seeds get undefined here, which means that they have not applied.
  return { customerId, opensAt: bought[0]?.at, movements: bought };
}

export const usAccountOf = stateFor(makeAccount);

export const isOpen = ({ opensAt }: UsAccount): boolean =>
  opensAt !== undefined && opensAt <= Date.now();

/**
 * The comparison is strict while `isOpen` includes equality, so an account opens in the very
 * millisecond its review ends. With neither time set, the 0 makes this false.
 */
export const isUnderReview = ({ opensAt, rejectedAt }: UsAccount): boolean =>
  Date.now() < (opensAt ?? rejectedAt ?? 0);

function reasonOf(account: UsAccount): string {
  // This check must come first: `rejectedAt` is set on application and lies in the future during
  // the review, so testing it first would announce the rejection early.
  if (isUnderReview(account)) return 'The US broker is reviewing your application';
  return account.rejectedAt
    ? 'The US broker has rejected your application, as it needs proof of an income'
    : 'You have not applied for an account';
}

export const statusOf = (account: UsAccount): USStocksKycStatus =>
  isOpen(account)
    ? { customerId: account.customerId, accountReason: '' }
    : { customerId: '', accountReason: reasonOf(account) };

/** Students and the unemployed are reviewed, and the latter rejected. All others are accepted at once. */
export function apply(account: UsAccount, { employmentStatus }: InitializeUserRequest): void {
  const reviewedAt = Date.now() + REVIEW_MS;
  // Any other status clears an earlier rejection, which lets a rejected user apply again.
  account.rejectedAt = employmentStatus === 'UNEMPLOYED' ? reviewedAt : undefined;
  if (!account.rejectedAt) {
    account.opensAt = employmentStatus === 'STUDENT' ? reviewedAt : Date.now();
  }
}

/**
 * Rounding removes floating-point residue (0.1 + 0.2 gives 0.3), so a position that was sold
 * completely sums to 0 and drops out of the holdings.
 */
const sum = (numbers: number[]) =>
  Math.round(numbers.reduce((total, value) => total + value, 0) * 1e4) / 1e4;

export const cashOf = ({ movements }: UsAccount): number =>
  sum(movements.map(({ dollars }) => dollars));

export interface Holding {
  code: string;
  units: number;
  /** At today's price. */
  value: number;
}

/** A user's holdings, most valuable first. */
export function holdingsOf({ movements }: UsAccount): Holding[] {
  // Deposits have no code, and the empty array makes `flatMap` drop them.
  const codes = new Set(movements.flatMap(({ code }) => code ?? []));
  return [...codes]
    .map((code) => {
      const units = sum(
        movements.filter((movement) => movement.code === code).map((movement) => movement.units),
      );
      const company = companyWith(code);
      return { code, units, value: company ? sum([units * quote(company).price]) : 0 };
    })
    .filter(({ units }) => units > 0)
    .sort((a, b) => b.value - a.value);
}

export function addMoney({ movements }: UsAccount, dollars: number): void {
  movements.push({ at: Date.now(), dollars, units: 0 });
}

/** Returns false if the order is invalid or there is not enough cash. */
export function buy(account: UsAccount, code: string, dollars: number): boolean {
  const company = companyWith(code);
  // The negated comparison also refuses NaN, which `dollars <= 0` would let through.
  if (!company || !(dollars > 0) || dollars > cashOf(account)) return false;
  const units = unitsFor(dollars, quote(company).price);
  account.movements.push({ at: Date.now(), dollars: -dollars, code, units });
  return true;
}

export function sellAll(account: UsAccount, code: string): void {
  const held = holdingsOf(account).find((holding) => holding.code === code);
  if (!held) return;
  // Holdings are valued to four decimals, but cash is credited in whole cents.
  const dollars = Math.round(held.value * 100) / 100;
  account.movements.push({ at: Date.now(), dollars, code, units: -held.units });
}

/*
 * Handles bids for public issues, from validation through creation to status and cancellation.
 * Validation returns a message or undefined and changes nothing, and placing bids does not
 * validate, so callers must do that first. An application becomes one order per series, tied
 * together by a shared application number. Whether a bid is still open rests on the order's ended
 * field, which a status refresh can set.
 */
import { randomInt } from 'node:crypto';
import type { IpoBidRecord } from '@/api/NcdIpoService';
import { rupees } from '../money';
import { type Issue, MARKET_HOURS, publicIssues, type Series } from './catalogue/issues';
import { type BondOrder, newBid } from './order';

/** In rupees. */
const MIN_AMOUNT = 10_000;
/**
 * An amount above this but within the UPI total is refused; one above the UPI total goes through
 * without UPI.
 */
const MAX_PER_APPLICATION = 500_000;
const MAX_UPI_TOTAL = 1_000_000;
/** Limit on open UPI applications per issue. */
const MAX_APPLICATIONS = 5;

/** Test UPI ids: `unknown@` is rejected at once, `declined@` fails at the next status refresh. */
const UNKNOWN_UPI_ID = /^unknown@/i;
const DECLINED_UPI_ID = /^declined@/i;

export interface Application {
  issue: Issue;
  lots: { series: Series; units: number }[];
  upiId?: string;
}

/**
 * Bids are valued at face value.
 */
const amountOf = ({ lots }: Application) =>
  lots.reduce((sum, { series, units }) => sum + units * series.faceValue, 0);

/** Returns the refusal message, if any. `bids` are the applicant's earlier bids. */
export function validateBid(
  application: Application,
  bids: readonly BondOrder[],
): string | undefined {
  const { issue, lots, upiId = '' } = application;
  const amount = amountOf(application);
  if (issue.closes < Date.now()) return 'This issue has closed.';
  // Also catches NaN, which would slip through the comparisons below, since each of them is false
  // for it. An empty list passes here but fails the minimum with an amount of 0.
  if (lots.some(({ units }) => !Number.isSafeInteger(units) || units <= 0)) {
    return 'Please enter a whole number of units.';
  }
  if (amount < MIN_AMOUNT) return `Please bid for at least ${rupees(MIN_AMOUNT)}.`;
  // Too large for UPI, so the UPI rules below do not apply. placeBids drops the UPI id at the same
  // threshold.
  if (amount > MAX_UPI_TOTAL) return undefined;

  if (!/^[\w.-]{2,}@[a-z]+$/i.test(upiId)) return 'Please enter a valid UPI ID.';
  if (amount > MAX_PER_APPLICATION)
    return `One application can be for up to ${rupees(MAX_PER_APPLICATION)}.`;
  // Ended bids and bids without UPI free up the limits, as do those for other issues.
  const open = bids.filter(({ bid, ended }) => bid?.issue === issue.product && bid.upiId && !ended);
  // Bids of one application share a number, so distinct numbers are counted instead of orders.
  if (new Set(open.map(({ bid }) => bid?.applicationNo)).size >= MAX_APPLICATIONS) {
    return `You can have up to ${MAX_APPLICATIONS} applications at a time.`;
  }
  // Starts from the new amount. With 600,000 open, another 400,000 just fits, as the limit itself
  // is allowed.
  const total = open.reduce((sum, order) => sum + order.amount, amount);
  if (total > MAX_UPI_TOTAL) {
    return `All your applications together can be for up to ${rupees(MAX_UPI_TOTAL)}.`;
  }
  return undefined;
}

function isTrading({ opens }: Issue, now: Date): boolean {
  // Local time as "HH:MM". The zero padding makes comparing strings the same as comparing times,
  // and the closing minute still counts.
  const clock = now.toTimeString().slice(0, 5);
  return opens <= now.getTime() && MARKET_HOURS.start <= clock && clock <= MARKET_HOURS.end;
}

/** Creates one bid per series, all under one application number. */
export function placeBids(application: Application): BondOrder[] {
  const { issue, lots } = application;
  // Having no UPI id is what later marks a bid as offline.
  const upiId = amountOf(application) > MAX_UPI_TOTAL ? undefined : application.upiId;
  const bid = {
    issue: issue.product,
    applicationNo: String(randomInt(71_200_000, 80_000_000)),
    upiId,
  };
  // A rejected bid is still created, already ended, so that its status can be shown.
  return lots.map(({ series, units }) => ({
    ...newBid(series, units, bid),
    ended: upiId && UNKNOWN_UPI_ID.test(upiId) ? 'rejected' : undefined,
  }));
}

/**
 * The order type depends on the moment of the call: the same bid can read as prebook now and
 * regular later.
 */
export const bidRecord = (issue: Issue, bids: readonly BondOrder[]): IpoBidRecord => ({
  series: bids.map(({ bid, ended }) => ({
    status: ended ?? 'pending',
    bidStatus: { message: ended ? 'The UPI ID does not exist.' : 'Bid received' },
    orderType: isTrading(issue, new Date()) ? 'regular' : 'prebook',
    applicationNo: bid?.applicationNo,
    applicationType: bid?.upiId ? 'online' : 'offline',
  })),
});

/** All bids of the application that this order belongs to. */
export function applicationOf(
  orders: readonly BondOrder[],
  orderId?: string,
): BondOrder[] | undefined {
  // An unknown order id, or an order that is no bid, gives undefined.
  const { bid } = orders.find((order) => order.orderId === orderId) ?? {};
  return bid && orders.filter((order) => order.bid?.applicationNo === bid.applicationNo);
}

/**
 * One ended bid blocks cancelling the whole application.
 */
export function validateCancellation(bids: readonly BondOrder[]): string | undefined {
  if (bids.some(({ ended }) => ended)) return 'This bid has ended already.';
  // The first bid is enough, as all belong to one application. An empty list finds no issue and
  // counts as closed.
  const issue = publicIssues().find(({ product }) => product === bids[0]?.bid?.issue);
  const isOpen = issue && issue.closes > Date.now();
  return isOpen ? undefined : 'This issue has closed. Its bids can no longer be cancelled.';
}

/** Simulates checking with the bank whether the applicant approved the UPI request. */
export function refreshBids(bids: readonly BondOrder[]): void {
  // Changes the orders in place. Ended ones keep their outcome, so a repeated refresh alters
  // nothing.
  for (const order of bids) {
    if (!order.ended && DECLINED_UPI_ID.test(order.bid?.upiId ?? '')) order.ended = 'failed';
  }
}

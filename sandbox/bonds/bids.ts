import { randomInt } from 'node:crypto';
import type { IpoBidRecord } from '@/api/NcdIpoService';
import { rupees } from '../money';
import { type Issue, MARKET_HOURS, publicIssues, type Series } from './catalogue/issues';
import { type BondOrder, newBid } from './order';

/** In rupees. */
const LEAST = 10_000;
const MOST_IN_ONE = 500_000;
const MOST_BY_UPI = 1_000_000;
/** Open ones, by UPI. */
const MOST_APPLICATIONS = 5;

/** With these UPI ids bids go wrong: at once, or when the bank is asked. */
const UNKNOWN = /^unknown@/i;
const DECLINING = /^declined@/i;

export interface Application {
  issue: Issue;
  /** What is bid for. */
  lots: { series: Series; units: number }[];
  upiId?: string;
}

const amountOf = ({ lots }: Application) =>
  lots.reduce((sum, { series, units }) => sum + units * series.faceValue, 0);

/** Why an application isn't taken; `bids` are those that the applicant has placed before. */
export function whyNoBid(application: Application, bids: readonly BondOrder[]): string | undefined {
  const { issue, lots, upiId = '' } = application;
  const amount = amountOf(application);
  if (issue.closes < Date.now()) return 'This issue has closed.';
  if (lots.some(({ units }) => !Number.isSafeInteger(units) || units <= 0)) {
    return 'Please enter a whole number of units.';
  }
  if (amount < LEAST) return `Please bid for at least ${rupees(LEAST)}.`;
  if (amount > MOST_BY_UPI) return undefined;

  if (!/^[\w.-]{2,}@[a-z]+$/i.test(upiId)) return 'Please enter a valid UPI ID.';
  if (amount > MOST_IN_ONE) return `One application can be for up to ${rupees(MOST_IN_ONE)}.`;
  const open = bids.filter(({ bid, ended }) => bid?.issue === issue.product && bid.upiId && !ended);
  if (new Set(open.map(({ bid }) => bid?.applicationNo)).size >= MOST_APPLICATIONS) {
    return `You can have up to ${MOST_APPLICATIONS} applications at a time.`;
  }
  const total = open.reduce((sum, each) => sum + each.amount, amount);
  if (total > MOST_BY_UPI) {
    return `All your applications together can be for up to ${rupees(MOST_BY_UPI)}.`;
  }
  return undefined;
}

function isTrading({ opens }: Issue, now: Date): boolean {
  const clock = now.toTimeString().slice(0, 5);
  return opens <= now.getTime() && MARKET_HOURS.start <= clock && clock <= MARKET_HOURS.end;
}

/** A bid for each series, all under one application number. */
export function placeBids(application: Application): BondOrder[] {
  const { issue, lots } = application;
  const upiId = amountOf(application) > MOST_BY_UPI ? undefined : application.upiId;
  const bid = {
    issue: issue.product,
    applicationNo: String(randomInt(71_200_000, 80_000_000)),
    upiId,
  };
  return lots.map(({ series, units }) => ({
    ...newBid(series, units, bid),
    ended: upiId && UNKNOWN.test(upiId) ? 'rejected' : undefined,
  }));
}

export const bidRecord = (issue: Issue, bids: readonly BondOrder[]): IpoBidRecord => ({
  series: bids.map(({ bid, ended }) => ({
    status: ended ?? 'pending',
    bidStatus: { message: ended ? 'The UPI ID does not exist.' : 'Bid received' },
    orderType: isTrading(issue, new Date()) ? 'regular' : 'prebook',
    applicationNo: bid?.applicationNo,
    applicationType: bid?.upiId ? 'online' : 'offline',
  })),
});

/** All bids of the application to which this one belongs. */
export function applicationOf(
  orders: readonly BondOrder[],
  orderId?: string,
): BondOrder[] | undefined {
  const { bid } = orders.find((order) => order.orderId === orderId) ?? {};
  return bid && orders.filter((order) => order.bid?.applicationNo === bid.applicationNo);
}

export function whyNoCancelling(bids: readonly BondOrder[]): string | undefined {
  if (bids.some(({ ended }) => ended)) return 'This bid has ended already.';
  const issue = publicIssues().find(({ product }) => product === bids[0]?.bid?.issue);
  const isOpen = issue && issue.closes > Date.now();
  return isOpen ? undefined : 'This issue has closed. Its bids can no longer be cancelled.';
}

/** Asks the bank whether the applicant has accepted its request. */
export function refreshBids(bids: readonly BondOrder[]): void {
  for (const order of bids) {
    if (!order.ended && DECLINING.test(order.bid?.upiId ?? '')) order.ended = 'failed';
  }
}

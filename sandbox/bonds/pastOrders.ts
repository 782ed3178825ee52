import { dayOf } from '../calendar';
import { roundToPaise } from '../money';
import { addDays } from './calendar';
import { publicIssues } from './catalogue/issues';
import { findOffer } from './catalogue/offers';
import { type BondOrder, newBid, newOrder } from './order';

const MINUTE = 60_000;

interface Past {
  units: number;
  /** Days ago, or an ISO date. */
  on: number | string;
  ended?: BondOrder['ended'];
}

interface PastOrder extends Past {
  product: string;
  isUnpaid?: boolean;
  /** Paid by a bank transfer that arrives tomorrow. */
  isInTransit?: boolean;
}

interface PastBid extends Past {
  series: string;
  applicationNo: string;
}

const ORDERS: Record<string, PastOrder[]> = {
  'Meera Nair': [
    { product: 'mld2', units: 1, on: '2023-08-09' },
    { product: 'mld3', units: 2, on: '2024-01-30' },
    { product: 'narmada1', units: 20, on: 640 },
    { product: 'kaveri1', units: 100, on: 570 },
    { product: 'deccan2', units: 10, on: 180 },
    { product: 'setuptc1', units: 1, on: 120 },
    { product: 'deccan2', units: 5, on: 65 },
    { product: 'suvarna3', units: 1, on: 33, ended: 'rejected' },
    { product: 'mld4', units: 1, on: 16 },
    { product: 'nilgiri1', units: 1, on: 6, ended: 'failed', isUnpaid: true },
  ],
  'Arjun Mehta': [{ product: 'deccan2', units: 10, on: 122 }],
  'Vikram Joshi': [{ product: 'kaveri1', units: 50, on: 1, isInTransit: true }],
};

const BIDS: Record<string, PastBid[]> = {
  'Meera Nair': [
    { series: 'deccanipo1s2', applicationNo: '71064418', units: 50, on: 155 },
    { series: 'nilgiriipo1s1', applicationNo: '71120573', units: 25, on: 3, ended: 'cancelled' },
    { series: 'nilgiriipo1s2', applicationNo: '71120598', units: 20, on: 2 },
    { series: 'nilgiriipo1s4', applicationNo: '71120598', units: 10, on: 2 },
  ],
};

const timeOn = (on: Past['on']): number =>
  (typeof on === 'string' ? Date.parse(on) : addDays(dayOf(Date.now()), -on)) + 9 * 60 * MINUTE;

function orderFrom({ product, units, on, ended, isUnpaid, isInTransit }: PastOrder): BondOrder[] {
  const offer = findOffer(product);
  if (!offer) return [];
  const createdAt = timeOn(on);
  const order = newOrder(offer, units, roundToPaise(units * offer.priceOn(createdAt)));
  const signedAt = createdAt + 3 * MINUTE;
  if (isInTransit) {
    return [{ ...order, createdAt, signedAt, paymentType: 'neft', paidAt: addDays(Date.now(), 1) }];
  }
  const paidAt = isUnpaid ? undefined : createdAt + 5 * MINUTE;
  return [{ ...order, createdAt, signedAt, paidAt, ended }];
}

function bidFrom({ series: code, applicationNo, units, on, ended }: PastBid): BondOrder[] {
  return publicIssues().flatMap((issue) =>
    issue.series
      .filter(({ product }) => product === code)
      .map((series) => ({
        ...newBid(series, units, { issue: issue.product, applicationNo, upiId: 'meera@ybl' }),
        createdAt: timeOn(on),
        // Money moves only when debentures are allotted.
        paidAt: issue.category === 'historical' ? issue.closes : undefined,
        ended,
      })),
  );
}

/** A user's seeded orders and bids, oldest first. */
export const pastOrders = (name: string): BondOrder[] =>
  [...(ORDERS[name] ?? []).flatMap(orderFrom), ...(BIDS[name] ?? []).flatMap(bidFrom)].sort(
    (a, b) => a.createdAt - b.createdAt,
  );

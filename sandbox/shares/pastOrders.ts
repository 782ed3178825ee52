/*
 * Builds the order history that certain users start with. Each table row names a security, units,
 * an age in days and an outcome, a function that turns a fresh order into one that is signed,
 * paid, failed or due for rejection. The outcomes build on each other by copying the order, and
 * `advance` later derives the remaining states from the times set here.
 */
import { DAY } from '../calendar';
import type { Person } from '../people';
import { growthBasket } from './baskets';
import { bhoomera } from './companies/bhoomera';
import { dravika } from './companies/dravika';
import { kelvara } from './companies/kelvara';
import { maitrika } from './companies/maitrika';
import { ondira } from './companies/ondira';
import { ruvanta } from './companies/ruvanta';
import { tarvika } from './companies/tarvika';
import { newOrder } from './newOrder';
import type { ShareOrder } from './progress';
import type { Security } from './securities';

type Outcome = (order: ShareOrder) => ShareOrder;

/**
 * Signed four minutes after creation, and in `settled` paid five minutes after that.
 */
const signed: Outcome = (order) => ({ ...order, signedAt: order.createdAt + 4 * 60_000 });

const settled: Outcome = (order) => ({ ...signed(order), paidAt: order.createdAt + 9 * 60_000 });

/** `paidAt` is always `seconds` ago, so the order stays in progress. */
const paidAgo =
  (seconds: number): Outcome =>
  (order) => ({
    ...signed(order),
    // A getter, so that each read gives a new time. Spreading the finished order would freeze it
    // at one value.
    get paidAt() {
      return Date.now() - seconds * 1000;
    },
  });

/**
 * The reason is added before `pay` runs, because copying the result afterwards would turn the
 * getter of `paidAgo` into a fixed time.
 */
const rejected =
  (reason: string, pay: Outcome): Outcome =>
  (order) =>
    pay({ ...order, rejectionReason: reason });

type PastOrder = [security: Security, units: number, daysAgo: number, outcome: Outcome];

/**
 * Keyed by phone; other users start without orders. Keep the rows oldest first: nothing sorts
 * them, and the first one is created with `isFirst`.
 */
const PAST_ORDERS: Partial<Record<string, PastOrder[]>> = {
  '919000000003': [
    [maitrika, 100, 1010, settled],
    [kelvara, 50, 890, settled],
    [dravika, 300, 760, settled],
    [
      ondira,
      200,
      610,
      rejected('The company had closed its books until its annual meeting.', settled),
    ],
    [growthBasket, 2, 430, settled],
    [kelvara, 60, 205, settled],
    [ruvanta, 50, 96, (order) => ({ ...order, ended: 'failed' })],
    [ondira, 100, 3, paidAgo(20)],
    [
      tarvika,
      1000,
      2,
      rejected('The name on your demat account differs from the one on your PAN.', paidAgo(20)),
    ],
    [bhoomera, 400, 1, paidAgo(5)],
    [ruvanta, 25, 1, (order) => order],
    [growthBasket, 1, 0, (order) => ({ ...signed(order), paymentType: 'neft' })],
  ],
  '919000000004': [[bhoomera, 200, 150, settled]],
};

/** A user's seeded orders, oldest first. */
export const pastOrders = ({ phone }: Person): ShareOrder[] =>
  (PAST_ORDERS[phone] ?? []).map(([security, units, daysAgo, outcome], index) =>
    outcome(newOrder(security, units, { isFirst: index === 0, time: Date.now() - daysAgo * DAY })),
  );
